import { Image, StyleSheet, View } from 'react-native';

import { StatusTag } from '@/components/Status/StatusTag';
import { space } from '@/components/theme';

import {
  FINANCIAL_RECONCILIATION_STATUS_ENUM as STATUS,
  FINANCIAL_RECONCILIATION_STATUS_LIST,
  type DisplayStatus,
} from './status';

/** How far a statement is: at the end of the card's head, or as a stamp over its corner. */
export function StatementTags({ statuses }: { statuses: DisplayStatus[] }) {
  if (statuses[0] === STATUS.Settled) {
    return (
      <Image
        source={require('../../../../assets/oms/logo_settled.png')}
        alt="已结清"
        style={styles.stamp}
      />
    );
  }
  return (
    <View style={styles.tags}>
      {statuses.map((status) => (
        <StatusTag key={status} value={status} options={FINANCIAL_RECONCILIATION_STATUS_LIST} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', gap: space.s },
  // The stamp is taller than the head of the card, and hangs down beside the lines below.
  stamp: { width: 62, height: 62, marginBottom: -40 },
  besideStamp: { paddingRight: 62 + space.s },
});

/** The style of the lines below the head. It leaves room for the stamp of a settled statement. */
export const belowTags = ([status]: DisplayStatus[]) =>
  status === STATUS.Settled && styles.besideStamp;
