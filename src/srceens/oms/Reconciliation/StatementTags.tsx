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
  // Keeps its width free in the head, and hangs down beside what follows.
  stamp: { width: 62, height: 62, marginBottom: -40 },
  besideStamp: { paddingRight: 62 + space.s },
});

/** For what stands below the head of a statement. */
export const belowTags = ([status]: DisplayStatus[]) =>
  status === STATUS.Settled && styles.besideStamp;
