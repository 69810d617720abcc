import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { PictureCard } from '@/components/Card/PictureCard';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { space, text } from '@/components/theme';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';

import { ArchiveFacts } from './ArchiveFacts';
import { archiveStates } from './status';

export function ArchiveCard({ listItem }: RowProps<ResearchArchiveRecord>) {
  const { imgUrl, sampleName, researchArchiveState } = listItem;
  return (
    <PictureCard url={imgUrl}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {sampleName}
        </Text>
        <View style={styles.state}>
          <StatusWrapper value={researchArchiveState} options={archiveStates} />
        </View>
      </View>
      <ArchiveFacts archive={listItem} />
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
  // Without its own margin the label ends where the card does.
  state: { marginRight: -space.xs },
});
