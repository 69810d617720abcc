import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/Empty/Loaded';
import { PageLayer } from '@/components/Layout/PageLayer';
import { panel, space } from '@/components/theme';
import {
  postProofingOrderGetAssignSampleDetail,
  postProofingOrderSaveDeliver,
} from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { DateRow, today } from './DateRow';
import { FieldRow } from './FieldRow';
import { deliverTypes, isShared, type DeliverType } from './groups';
import { namesOf } from './namesOf';
import { OptionRow } from './OptionRow';
import { QuantityCards } from './QuantityCards';
import { withTyped, type Typed } from './samples';
import { SavePage } from './SavePage';

type Props = {
  proofingOrderId: string;
  visible: boolean;
  onClose: (visible: false) => void;
};

/** Records that the work of a group is done. */
export function Deliver({ visible, onClose, ...form }: Props) {
  return (
    <PageLayer label="交付" visible={visible} onClose={onClose}>
      {(close) => <DeliverForm {...form} close={close} />}
    </PageLayer>
  );
}

type FormProps = Pick<Props, 'proofingOrderId'> & { close: () => void };

function DeliverForm({ proofingOrderId, close }: FormProps) {
  const [type, setType] = useState<DeliverType>();
  const [time, setTime] = useState(today);
  const [typed, setTyped] = useState<Typed>({});
  // Who sews how much, as it is assigned by now.
  const assigned = useLoad(postProofingOrderGetAssignSampleDetail, {
    proofingOrderIds: [proofingOrderId],
  });
  const isSewn = isShared(type);
  const samples = withTyped(asList(assigned.data), typed);
  const staff = samples.map(({ linkId, linkName }) => ({
    value: linkId,
    label: linkName,
    userName: linkName,
  }));
  const isDivided = isSewn && staff.length > 1;

  const check = () => {
    if (!type) return '请选择交付类型';
    if (isSewn && assigned.data === undefined) return '打样数量尚未加载';
  };
  const save = () =>
    postProofingOrderSaveDeliver({
      deliverType: Number(type?.value),
      deliverTime: time,
      proofingOrderIds: [proofingOrderId],
      deliverSamples: isSewn ? samples : [],
    });

  return (
    <SavePage title="交付" close={close} check={check} save={save}>
      <View style={styles.card}>
        <OptionRow
          label="交付类型"
          title="选择交付类型"
          options={deliverTypes}
          value={type}
          onChange={(chosen) => {
            setType(chosen);
            setTyped({});
          }}
        />
        <DateRow label="交付日期" title="选择交付时间" value={time} onChange={setTime} />
        {isDivided && <FieldRow label="员工" value={namesOf(staff)} />}
      </View>
      {isSewn && (
        <Loaded load={assigned}>
          {() =>
            isDivided && (
              <QuantityCards
                staff={staff}
                samples={samples}
                onType={(place, qty) => setTyped((before) => ({ ...before, [place]: qty }))}
              />
            )
          }
        </Loaded>
      )}
    </SavePage>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, paddingHorizontal: space.m },
});
