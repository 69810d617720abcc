import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { Along } from '@/components/Image/late';
import { color, radius, space, text } from '@/components/theme';
import type { InternalAuditProductRow } from '@/services/developecenter/internalAudit';

type Props = {
  sample: InternalAuditProductRow;
  page: number;
  /** How many have reviewed the sample, once that is known. */
  reviewerCount?: number;
  onDetail: () => void;
};

/** The sample's picture at the top of its review, with its name. */
export function BgInfo({ sample, page, reviewerCount, onDetail }: Props) {
  const { width, height } = useWindowDimensions();
  const { productImgUrl, productName, productCode } = sample;
  return (
    <View style={[styles.box, { height: 0.45 * height }]}>
      <Along page={page} scale={[1.5, 1, 1]} style={StyleSheet.absoluteFill}>
        <BaseImage
          url={productImgUrl || require('../../../../assets/base.png')}
          width={Math.round(width)}
          height={Math.round(0.45 * height)}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      </Along>
      <View style={styles.chips}>
        <View style={[styles.chip, reviewerCount === undefined && styles.unknown]}>
          <Text style={styles.chipText}>{reviewerCount}人已评</Text>
        </View>
        <SmallPressable role="button" onPress={onDetail} style={styles.chip}>
          <Text style={styles.chipText}>详情</Text>
          <Icon name="youlayou" size={14} color={color.white} />
        </SmallPressable>
      </View>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {productName || '-'}
        </Text>
        <Text numberOfLines={1} style={styles.code}>
          {productCode || '-'}
        </Text>
      </View>
    </View>
  );
}

const dark = 'rgba(19, 21, 35, 0.65)';

const styles = StyleSheet.create({
  box: { justifyContent: 'space-between', overflow: 'hidden', backgroundColor: color.background },
  chips: { flexDirection: 'row', justifyContent: 'space-between', padding: space.m },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: space.m,
    borderRadius: 14,
    backgroundColor: dark,
  },
  unknown: { opacity: 0 },
  chipText: { ...text.small, color: color.white },
  names: {
    alignSelf: 'flex-start',
    maxWidth: '80%',
    margin: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.m,
    backgroundColor: dark,
  },
  name: { ...text.strong, color: color.white },
  code: { ...text.note, color: color.faint },
});
