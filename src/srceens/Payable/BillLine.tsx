import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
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
  isFirst: boolean;
  /** Shows all that is known of it. */
  onDetails: (line: PayableBillLine) => void;
  children?: ReactNode;
};

export function BillLine({ line, isFirst, onDetails, children }: Props) {
  return (
    <View
      style={[
        styles.line,
        !isFirst && styles.later,
        !children && { paddingBottom: space.m },
        outOfSight(children ? 218 : 162),
      ]}
    >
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
      {children}
    </View>
  );
}

/**
 * A browser leaves out the lines that it doesn't show: a key that is typed would wait for hundreds of them.
 * The browser is told their height, so that a tab finds what stands below them.
 */
const outOfSight = (height: number) =>
  Platform.OS === 'web' &&
  ({ contentVisibility: 'auto', containIntrinsicSize: `auto ${height}px` } as ViewStyle);

const styles = StyleSheet.create({
  line: { gap: space.s, paddingTop: space.m },
  later: { borderTopWidth: 1, borderTopColor: color.background },
  style: { flexDirection: 'row', gap: space.m },
  picture: { width: 96, height: 96, borderRadius: radius.m },
  texts: { flex: 1 },
  // Lies over the line below, which would take the taps on the lower part of "详细".
  title: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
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
