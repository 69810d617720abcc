import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BaseImage } from '@/components/Image/BaseImage';
import { SwiperModal, type SwiperModalHandle } from '@/components/Image/SwiperModal';
import { color, radius, space } from '@/components/theme';

import { FileName } from './FileName';

export type AttachmentFile = {
  id?: string | number | null;
  /** The address, here or in `url`. */
  uri?: string | null;
  url?: string | null;
  /** What stands below the picture, here or in `fileName`. */
  name?: string | null;
  fileName?: string | null;
};

/** Files in a row, as pictures with their names. A tap shows the file on the whole screen. */
export function Picture({ list }: { list?: readonly (AttachmentFile | string)[] | null }) {
  const gallery = useRef<SwiperModalHandle>(null);
  const files = (list ?? []).map((item, index) => {
    const file = typeof item === 'string' ? { url: item } : item;
    const url = file.uri || file.url;
    // The picture stands for a table in the row and in the gallery alike: neither can draw the file.
    const picture = isTable.test(url ?? '') ? require('../../../assets/word.png') : url;
    return { ...file, id: file.id ?? index, url: picture };
  });
  return (
    <View style={styles.row}>
      {files.map(({ id, url, name, fileName = '' }, index) => (
        <View key={id} style={styles.file}>
          <Pressable
            role="button"
            aria-label={name || fileName || `第${index + 1}张`}
            onPress={() => gallery.current?.open(index)}
            style={styles.box}
          >
            <BaseImage url={url} contentFit="cover" style={styles.picture} />
          </Pressable>
          <FileName>{name || fileName}</FileName>
        </View>
      ))}
      <SwiperModal ref={gallery} data={files} maskClosable />
    </View>
  );
}

const isTable = /\.(excel|xlsx?)$/i;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  file: { width: 96, marginRight: space.m, gap: space.xs },
  box: { borderRadius: radius.m, backgroundColor: color.background },
  picture: {
    width: 96,
    height: 96,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
});
