import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { PreviewBaseImage } from '@/components/Image/PreviewBaseImage';
import { Fact } from '@/components/Text/Fact';
import { radius, space, text } from '@/components/theme';
import type { StoredFile } from '@/services/types';
import { addressOf } from '@/utils/addressOf';

type Props = {
  picture: ReactNode;
  name?: string | null;
  figures: { label: string; value?: number | string | null }[];
};

/** A line of a sheet in short. */
export function FeeRow({ picture, name, figures }: Props) {
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <View style={styles.figures}>
          {figures.map(({ label, value }) => (
            <Fact key={label} label={`${label}：`} value={value} empty="" style={styles.figure} />
          ))}
        </View>
      </View>
    </View>
  );
}

export function FeePicture({ image }: { image?: StoredFile | null }) {
  if (!image)
    return <Image source={require('../../../../assets/base.png')} style={styles.picture} />;
  return <PreviewBaseImage url={addressOf(image)} contentFit="cover" style={styles.picture} />;
}

export function MoneyPicture() {
  return <Image source={require('../../../../assets/money.png')} style={styles.picture} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 48, height: 48, borderRadius: radius.m },
  texts: { flex: 1, gap: space.xs },
  name: { ...text.small },
  figures: { flexDirection: 'row', gap: space.s },
  figure: { flex: 1 },
});
