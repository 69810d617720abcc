import { StyleSheet, Text, View } from 'react-native';

import { SamplePictures } from '@/business/Sample/SamplePictures';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';
import type { InternalAuditProductDetail } from '@/services/developecenter/internalAudit';
import { asList } from '@/utils/asList';

import { InternalAuditMethodEnum } from './internalAuditStore';
import { StarWrapper } from './StarWrapper';

type Props = {
  /** Undefined until it is known. */
  sample: InternalAuditProductDetail | null | undefined;
  method: number;
  /** Leads to the reviews. */
  onResults: () => void;
};

/** The pictures of a sample, and how it stands in its meeting. */
export function InternalAuditHeader({ sample, method, onResults }: Props) {
  const pictures = asList(sample?.productImgUrls).map((url, id) => ({ id: String(id), url }));
  return (
    <>
      <SamplePictures list={pictures} />
      {sample !== undefined && (
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={text.strong}>
              {sample?.productName || '-'}
            </Text>
            <Text numberOfLines={1} style={text.note}>
              {sample?.productCode || '-'}
            </Text>
            {method === InternalAuditMethodEnum.SCORE ? (
              <View style={styles.result}>
                <StarWrapper score={sample?.score || 0} />
                <Text style={styles.line}>|</Text>
                <Text style={text.note}>{asList(sample?.internalAuditResults).length}人已评</Text>
                <SmallPressable role="button" aria-label="查看评审记录" onPress={onResults}>
                  <Icon name="a-jiantoua1youjiantou" size={9} color={color.secondary} />
                </SmallPressable>
              </View>
            ) : (
              <Verdicts passes={sample?.passesQty || 0} rejections={sample?.notPassesQty || 0} />
            )}
          </View>
          <View style={styles.ranking}>
            <Text style={text.title}>{sample?.currentRanking || '-'}</Text>
            <Text style={text.note}>当前排名</Text>
          </View>
        </View>
      )}
    </>
  );
}

/** Each with its share of all verdicts. */
function Verdicts({ passes, rejections }: { passes: number; rejections: number }) {
  const share = (count: number) => `${(100 * count) / (passes + rejections || 1)}%` as const;
  return (
    <View style={styles.result}>
      <View style={styles.track}>
        <View style={[styles.bar, { width: share(passes) }]} />
      </View>
      <Text style={text.note}>{passes} 通过</Text>
      <View style={styles.track}>
        <View style={[styles.bar, styles.rejected, { width: share(rejections) }]} />
      </View>
      <Text style={text.note}>{rejections} 未通过</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.m },
  texts: { flex: 1 },
  result: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 24 },
  line: { ...text.note, color: color.faint },
  ranking: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  track: {
    width: 40,
    height: 4,
    overflow: 'hidden',
    borderRadius: 2,
    backgroundColor: color.faint,
  },
  bar: { height: 4, backgroundColor: color.success },
  rejected: { backgroundColor: color.remove },
});
