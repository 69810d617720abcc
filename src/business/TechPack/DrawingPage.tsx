import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { FileName } from '@/components/Attachment/FileName';
import { Pressable } from '@/components/Button/Pressable';
import { Card } from '@/components/Card/Card';
import { BaseImage } from '@/components/Image/BaseImage';
import { SwiperModal, type SwiperModalHandle } from '@/components/Image/SwiperModal';
import { color, radius, space, text } from '@/components/theme';

type Props = {
  files: readonly { url?: string | null; fileName?: string | null }[];
  remark: string | null | undefined;
};

/** The pattern drawings of a garment, and the remark on them. */
export function DrawingPage({ files, remark }: Props) {
  const gallery = useRef<SwiperModalHandle>(null);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Card title="图样附件" isEmpty={files.length === 0}>
        <View style={styles.grid}>
          {files.map(({ url, fileName }, index) => (
            <View key={index} style={styles.cell}>
              <Pressable
                role="button"
                aria-label={fileName || `第${index + 1}张`}
                onPress={() => gallery.current?.open(index)}
              >
                <BaseImage url={url} style={styles.picture} />
              </Pressable>
              <FileName>{fileName}</FileName>
            </View>
          ))}
        </View>
      </Card>
      <Card title="备注" isEmpty={!remark}>
        <Text style={styles.remark}>{remark}</Text>
      </Card>
      <SwiperModal ref={gallery} data={files} maskClosable />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.m, paddingBottom: space.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs },
  cell: {
    width: `${100 / 3}%`,
    gap: space.xs,
    paddingHorizontal: space.xs,
    paddingBottom: space.m,
  },
  picture: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  remark: { ...text.small, paddingBottom: space.m },
});
