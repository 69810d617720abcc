import { StyleSheet, Text, View } from 'react-native';

import { SamplePictures } from '@/business/Sample/SamplePictures';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { space, text } from '@/components/theme';
import type { ResearchArchiveDetail } from '@/services/developecenter/researchArchive';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';

type Props = { data: ResearchArchiveDetail | null | undefined };

export function SampleArchiveHeader({ data }: Props) {
  // Pictures of a colour or a process come with the sample's own.
  const files = asList(data?.files).filter(({ objId }) => objId === data?.id);
  const pictures = files.map((file) => ({ id: file.id, url: addressOf(file) }));
  const isMade = Boolean(data?.researchArchiveState);
  return (
    <>
      <SamplePictures list={pictures} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {data?.sampleName}
          </Text>
          <StatusWrapper.Item
            icon={isMade ? 'dui' : 'tixing'}
            status={isMade ? 'success' : 'disabled'}
            label={data?.researchArchiveStateDescription ?? ''}
          />
        </View>
        <Text numberOfLines={1} style={text.note}>
          {data?.sampleCode}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  texts: { padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
});
