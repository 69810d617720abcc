import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BaseImage } from '@/components/Image/BaseImage';
import { SwiperModal, type SwiperModalHandle } from '@/components/Image/SwiperModal';
import { color, radius, space, text } from '@/components/theme';

type Props = { name?: string | null; code?: string | null; picture?: string };

export function SampleHead({ name, code, picture }: Props) {
  const gallery = useRef<SwiperModalHandle>(null);
  return (
    <View style={styles.card}>
      <Pressable role="button" aria-label="查看图片" onPress={() => gallery.current?.open(0)}>
        <BaseImage url={picture} style={styles.picture} />
      </Pressable>
      <View style={styles.names}>
        <Text style={text.strong}>{name ?? '-'}</Text>
        <Text style={text.note}>{code ?? '-'}</Text>
      </View>
      <SwiperModal ref={gallery} data={picture ? [{ url: picture }] : []} maskClosable />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: space.s,
    borderRadius: radius.m,
    backgroundColor: color.white,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: 320 },
  names: { padding: space.m },
});
