import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { BaseImage } from '@/components/Image/BaseImage';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, radius, space, text } from '@/components/theme';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';

import { ArchiveFacts } from './ArchiveFacts';
import { archiveStates } from './status';

export function ArchiveCard({ listItem }: RowProps<ResearchArchiveRecord>) {
  const { imgUrl, sampleName, researchArchiveState } = listItem;
  return (
    <View style={styles.card}>
      <BaseImage url={imgUrl} width={128} height={128} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {sampleName}
          </Text>
          <View style={styles.state}>
            <StatusWrapper value={researchArchiveState} options={archiveStates} />
          </View>
        </View>
        <ArchiveFacts archive={listItem} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.s, padding: space.m },
  picture: {
    width: 128,
    height: 128,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.border,
  },
  texts: { flex: 1, gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
  // Without its own margin the label ends where the card does.
  state: { marginRight: -space.xs },
});
