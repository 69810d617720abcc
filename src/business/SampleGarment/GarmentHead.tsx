import { StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { space, text } from '@/components/theme';
import type { SampleItem } from '@/services/warehousecenter/sampleCirculate';
import { formatText } from '@/utils/format';
import { skuText } from '@/utils/text';

import { GarmentPicture } from './GarmentPicture';

type Props = Pick<
  SampleItem,
  'imgUrl' | 'sampleCode' | 'colorName' | 'sizeName' | 'shapeName' | 'skuCode'
>;

/** Which garment a sheet is about. */
export function GarmentHead(garment: Props) {
  return (
    <View style={styles.head}>
      <GarmentPicture url={garment.imgUrl} size={64} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.strong}>
          {formatText(garment.sampleCode)}
        </Text>
        <Text numberOfLines={1} style={text.note}>
          {skuText(garment)}
        </Text>
        <Fact label="SKU编码:" value={garment.skuCode} numberOfLines={1} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingBottom: space.m,
  },
  texts: { flex: 1 },
});
