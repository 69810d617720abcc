import { router } from 'expo-router';
import { createContext, use } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { Pressable } from '@/components/Button/Pressable';
import { Icon, WebIcon } from '@/components/Icon/Icon';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, panel, radius, space, text } from '@/components/theme';
import type { InternalAuditProductRow } from '@/services/developecenter/internalAudit';

import { InternalAuditMethodEnum } from './internalAuditStore';
import { StarWrapper } from './StarWrapper';

type Act = (sample: InternalAuditProductRow) => void;

/** What the screen does for the cards of its list. */
export const SampleActions = createContext<{
  method: number;
  /** Makes the list's samples the pages of the reviews. */
  take: Act;
  review: Act;
  showResults: Act;
}>({ method: 1, take: () => {}, review: () => {}, showResults: () => {} });

export function InternalAuditProductCard({ listItem }: RowProps<InternalAuditProductRow>) {
  const { id, productName, productCode, currentIsAudit, isAllowComment } = listItem;
  const { method, take, review, showResults } = use(SampleActions);
  const openDetail = () => {
    take(listItem);
    router.push({
      pathname: '/planCenter/sampleDetail',
      params: { id, internalAuditMethod: method },
    });
  };
  return (
    <View style={styles.card}>
      <Pressable role="link" aria-label={productName || '样衣详情'} onPress={openDetail}>
        <BaseImage url={listItem.productImgUrl} width={170} height={170} style={styles.picture} />
      </Pressable>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {productName || '-'}
        </Text>
        {currentIsAudit && <Text style={styles.badge}>已评</Text>}
      </View>
      <Text numberOfLines={1} style={text.note}>
        {productCode || '-'}
      </Text>
      <Pressable
        role="button"
        aria-label="评审记录"
        onPress={() => showResults(listItem)}
        style={styles.result}
      >
        {method === InternalAuditMethodEnum.SCORE ? (
          <StarWrapper score={listItem.score || 0} />
        ) : (
          <Text numberOfLines={1} style={text.note}>
            <Text style={styles.count}>{listItem.passesQty || 0}</Text> 通过{'  '}
            <Text style={styles.count}>{listItem.notPassesQty || 0}</Text> 驳回
          </Text>
        )}
        <Icon name="youlayou" size={17} color={color.secondary} />
      </Pressable>
      <View style={styles.foot}>
        {isAllowComment && (
          <Pressable role="button" onPress={() => review(listItem)} style={styles.action}>
            <WebIcon
              name={currentIsAudit ? 'bianji' : 'pingshen'}
              size={16}
              color={currentIsAudit ? color.secondary : color.primary}
            />
            <Text style={currentIsAudit ? text.muted : text.link}>
              {currentIsAudit ? '修改评审' : '评审'}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, padding: space.s, paddingBottom: 0 },
  picture: {
    width: '100%',
    aspectRatio: 1,
    marginBottom: space.s,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: radius.m,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  name: { ...text.strong, flex: 1 },
  badge: {
    ...text.note,
    overflow: 'hidden',
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    color: color.white,
    backgroundColor: color.success,
  },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
  },
  count: { fontWeight: 'bold', color: color.text },
  foot: { height: 44, borderTopWidth: 1, borderColor: color.background },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
});
