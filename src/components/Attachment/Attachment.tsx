import { ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { panel, text } from '@/components/theme';

import { Picture, type AttachmentFile } from './Picture';

type Props = { fileList?: readonly AttachmentFile[] | null; cardStyle?: StyleProp<ViewStyle> };

/** The card with the files of a record. */
export function Attachment({ fileList, cardStyle }: Props) {
  return (
    <View style={[styles.card, cardStyle]}>
      <Text style={styles.title}>附件</Text>
      {fileList?.length ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Picture list={fileList} />
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <Empty />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginBottom: 12, padding: 14, overflow: 'hidden' },
  title: { ...text.strong, marginBottom: 12 },
  empty: { height: 130 },
});
