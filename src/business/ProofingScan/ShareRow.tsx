import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { Fact } from '@/components/Text/Fact';
import { color, fontSize, radius, space, text } from '@/components/theme';
import type { SkuTaskDto } from '@/services/developecenter/proofingOrder';
import { formatDate } from '@/utils/format';
import { skuText } from '@/utils/text';

import { colorObj } from './progress';

/** One SKU of a shared node: the garment, its times and how far it is. */
export function ShareRow({ share, control }: { share?: SkuTaskDto; control?: ReactNode }) {
  const state = colorObj[share?.progress ?? NaN];
  return (
    <View style={styles.row}>
      {control}
      <GarmentPicture url={share?.raImgUrl} size={64} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.sku}>
            {skuText(share)}
          </Text>
          <Text style={[styles.state, { color: state?.color }]}>{state?.text ?? '-'}</Text>
        </View>
        <Fact label="实际开始: " value={formatDate(share?.actualStartTime, minutes)} />
        <Fact label="实际完成: " value={formatDate(share?.actualEndTime, minutes)} />
      </View>
    </View>
  );
}

const minutes = 'YYYY-MM-DD HH:mm';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.s,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  sku: { ...text.strong, flex: 1 },
  state: { fontSize: fontSize.small },
});
