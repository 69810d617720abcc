import { StyleSheet, View } from 'react-native';

import { FigureCells, type FigureCell } from '@/components/InfoCard/FigureCells';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { panel, space } from '@/components/theme';
import type { OwnedFile } from '@/services/developecenter/product';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';

import { QC_ORDER_STATUS, qcStates } from './qcStates';
import { SubjectView, type Subject } from './SubjectView';

/** Finds the picture of a style or a sample itself. Its files also include the pictures of its colours. */
export function ownPicture(
  record: { id: string; files?: OwnedFile[] | null } | null | undefined,
): string | undefined {
  return addressOf(asList(record?.files).find(({ objId }) => objId === record?.id));
}

type Props = Subject & {
  /** Of the check. */
  status: number | null | undefined;
  figures?: FigureCell[];
};

/** What is being checked, and how far the check is. */
export function SubjectCard({ status, figures, ...subject }: Props) {
  return (
    <View style={styles.card}>
      <SubjectView {...subject} size={66}>
        <StatusWrapper value={status || QC_ORDER_STATUS.ANTIAUDIT} options={qcStates} />
      </SubjectView>
      {figures && <FigureCells data={figures} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
});
