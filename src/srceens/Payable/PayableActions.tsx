import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Button/Pressable';
import { RunningLabel } from '@/components/Button/RunningLabel';
import type { Press } from '@/components/Button/ButtonWrapper';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { Toast } from '@/components/Toast/Toast';
import { color, text } from '@/components/theme';
import { postPayableBillBatchAudit, type PayableBill } from '@/services/financecenter/payableBill';
import { canGoBack, goBack } from '@/utils/goBack';
import { useSubmit } from '@/utils/useSubmit';

import { applyForPayment } from './payableStore';
import { BILL_AUDIT_STATUS } from './status';

type Props = {
  bill: PayableBill;
  /** An application for its payment lies beneath. */
  isBeingPaid: boolean;
  /** Loads the bill anew. */
  onDone: () => Promise<void>;
};

/** All three are offered whatever the state of the bill: the platform refuses what it doesn't allow. */
export function PayableActions({ bill, isBeingPaid, onDone }: Props) {
  const { bottom } = useSafeAreaInsets();
  const bring = async (operate: 1 | 3, does: string) => {
    await postPayableBillBatchAudit({ ids: [bill.id], operate }, { does });
    Toast.success(`${does}成功`);
    await onDone();
  };
  const antiAudit = useSubmit(() => bring(BILL_AUDIT_STATUS.ANTI_AUDIT, '反审核'));
  const cancel = useSubmit(() => bring(BILL_AUDIT_STATUS.CANCEL, '作废'), antiAudit);
  // An application that is open already may hold what was typed, so this leads back to it.
  const pay = () => (isBeingPaid && canGoBack() ? goBack() : applyForPayment(bill));
  return (
    <View style={[styles.bar, { height: 64 + bottom, paddingBottom: bottom }]}>
      <Action icon="caiwu" label="申请付款" onPress={pay} />
      <Action icon="dingyue" label="反审核" onPress={antiAudit} />
      <Action icon="feiqi" label="作废" onPress={cancel} />
    </View>
  );
}

function Action({ icon, label, onPress }: { icon: IconName; label: string; onPress: Press }) {
  return (
    <Pressable role="button" aria-busy={onPress.isRunning} onPress={onPress} style={styles.action}>
      <RunningLabel isRunning={onPress.isRunning} color={color.secondary}>
        <View style={styles.face}>
          <Icon name={icon} size={20} color={color.secondary} />
          <Text style={text.note}>{label}</Text>
        </View>
      </RunningLabel>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: color.white },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  face: { alignItems: 'center' },
});
