import { StyleSheet, Text, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { FigureCells, type FigureCell } from '@/components/InfoCard/FigureCells';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { panel, radius, space, text } from '@/components/theme';
import type { OwnedFile } from '@/services/developecenter/product';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';

import { QC_ORDER_STATUS, qcStates } from './qcStates';
import type { Subject } from './SubjectSheet';

/** A style or a sample comes with the pictures of its colours too; this is one of its own. */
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
export function SubjectCard({ url, name, code, facts = [], status, figures }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.subject}>
        <BaseImage url={url} width={132} height={132} contentFit="cover" style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {name || '-'}
            </Text>
            <StatusWrapper value={status || QC_ORDER_STATUS.ANTIAUDIT} options={qcStates} />
          </View>
          <Text style={text.note}>{code || '-'}</Text>
          {facts.map(([label, value]) => (
            <Fact key={label} label={label} value={value} />
          ))}
        </View>
      </View>
      {figures && <FigureCells data={figures} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
  subject: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 66, height: 66, borderRadius: radius.m },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
});
