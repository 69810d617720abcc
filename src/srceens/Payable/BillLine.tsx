import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import type { PayableBillLine } from '@/services/financecenter/payableBill';
import { formatText } from '@/utils/format';

import { AmountTiles } from './AmountTiles';
import { businessTypeText } from './texts';

type Props = {
  line: PayableBillLine;
  /** Shows all that is known of it. */
  onDetails: (line: PayableBillLine) => void;
};

export function BillLine({ line, onDetails }: Props) {
  return (
    <View style={styles.line}>
      <View style={styles.style}>
        <BaseImage
          url={line.attachmentUrl}
          width={96}
          height={96}
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text numberOfLines={1} style={styles.brand}>
              {formatText(line.brandName)}
            </Text>
            <Pressable role="button" onPress={() => onDetails(line)} style={styles.details}>
              <Text style={text.note}>详细</Text>
              <Icon name="youlayou" size={16} color={color.secondary} />
            </Pressable>
          </View>
          <Text numberOfLines={1} style={text.note}>
            {formatText(line.productCode)}
          </Text>
          <Fact label="业务单号：" value={line.businessOrderNum} numberOfLines={1} />
          <Fact label="来源业务单据类型：" value={businessTypeText(line.businessType)} />
        </View>
      </View>
      <AmountTiles amounts={line} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { gap: space.s },
  style: { flexDirection: 'row', gap: space.m },
  picture: { width: 96, height: 96, borderRadius: radius.m },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  brand: { ...text.strong, flex: 1 },
  // As high as a finger, while the line keeps its height.
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    marginVertical: -11,
    paddingLeft: space.xl,
  },
});
