import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/Empty/Loaded';
import { PageLayer } from '@/components/Layout/PageLayer';
import { panel, space } from '@/components/theme';
import {
  postProofingOrderGetAssignInfoByOrderIds,
  postProofingOrderSaveAssign,
} from '@/services/developecenter/proofingOrder';
import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';
import { useLoad } from '@/utils/useLoad';

import { DateRow, today } from './DateRow';
import { assignGroups, type AssignGroup } from './groups';
import { OptionRow } from './OptionRow';
import { QuantityCards } from './QuantityCards';
import { emptySamples, withTyped, type Typed } from './samples';
import { SavePage } from './SavePage';
import { StaffRow } from './StaffRow';

type Props = {
  proofingOrderId: string;
  visible: boolean;
  onClose: (visible: false) => void;
};

/** Gives an order to the people who work on it. */
export function Designate({ visible, onClose, ...form }: Props) {
  return (
    <PageLayer label="指派" visible={visible} onClose={onClose}>
      {(close) => <AssignForm {...form} close={close} />}
    </PageLayer>
  );
}

type FormProps = Pick<Props, 'proofingOrderId'> & { close: () => void };

type Work = {
  group?: AssignGroup;
  /** How often a group was chosen. Each time the choice of staff starts anew, even if the group is the same. */
  choice: number;
  staff: StaffOption[];
  typed: Typed;
};

function AssignForm({ proofingOrderId, close }: FormProps) {
  const [time, setTime] = useState(today);
  const [{ group, choice, staff, typed }, setWork] = useState<Work>({
    choice: 0,
    staff: [],
    typed: {},
  });
  const order = useLoad(postProofingOrderGetAssignInfoByOrderIds, {
    proofingOrderIds: [proofingOrderId],
  });
  const isDivided = staff.length > 1;
  const samples = withTyped(
    emptySamples(staff, order.data?.[0]?.skuQtys ?? [], proofingOrderId),
    typed,
  );

  const check = () => {
    if (!group) return '请选择指派组';
    if (staff.length === 0) return '请选择员工';
    if (isDivided && order.data === undefined) return '打样数量尚未加载';
  };
  const save = () =>
    postProofingOrderSaveAssign({
      assignGroup: Number(group?.value),
      assignTime: time,
      linkIds: staff.map(({ value }) => value),
      proofingOrderIds: [proofingOrderId],
      assignSamples: samples,
    });

  return (
    <SavePage title="指派" close={close} check={check} save={save}>
      <View style={styles.card}>
        <OptionRow
          label="指派组"
          title="选择指派组"
          options={assignGroups}
          value={group}
          onChange={(chosen) =>
            setWork({ group: chosen, choice: choice + 1, staff: [], typed: {} })
          }
        />
        <DateRow label="指派日期" title="选择指派时间" value={time} onChange={setTime} />
        <StaffRow
          key={choice}
          group={group}
          value={staff}
          onChange={(chosen) => setWork({ group, choice, staff: chosen, typed: {} })}
        />
      </View>
      {isDivided && (
        <Loaded load={order}>
          {() => (
            <QuantityCards
              staff={staff}
              samples={samples}
              onType={(place, qty) =>
                setWork((work) => ({ ...work, typed: { ...work.typed, [place]: qty } }))
              }
            />
          )}
        </Loaded>
      )}
    </SavePage>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, paddingHorizontal: space.m },
});
