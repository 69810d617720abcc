import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { BaseImage } from '@/components/Image/BaseImage';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, panel, radius, space, text } from '@/components/theme';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';

import { ArchiveFacts } from './ArchiveFacts';
import { archiveStates } from './status';

/** The card in two columns, for those who know a sample by its look. */
export function ArchiveTile({ listItem }: RowProps<ResearchArchiveRecord>) {
  const { imgUrl, sampleName, researchArchiveState } = listItem;
  return (
    <View style={styles.tile}>
      <BaseImage url={imgUrl} width={170} height={170} contentFit="cover" style={styles.picture} />
      <Text numberOfLines={1} style={text.strong}>
        {sampleName}
      </Text>
      <ArchiveFacts archive={listItem} />
      <View style={styles.badge}>
        <StatusWrapper value={researchArchiveState} options={archiveStates} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { ...panel, gap: 2, padding: space.s, paddingBottom: space.m },
  picture: {
    width: '100%',
    height: 170,
    marginBottom: space.xs,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.border,
  },
  badge: {
    position: 'absolute',
    top: space.l,
    right: space.l,
    justifyContent: 'center',
    height: 20,
    paddingLeft: space.xs,
    borderRadius: radius.s,
    backgroundColor: 'rgba(255, 255, 255, 0.65)',
  },
});
