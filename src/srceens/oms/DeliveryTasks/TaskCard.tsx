import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BaseImage } from '@/components/Image/BaseImage';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import type { DeliveryTask } from '@/services/oms/receiveOrderCenter';

import { MarkedText } from './MarkedText';

type Props = {
  item: DeliveryTask;
  /** Is marked in the names. */
  keyWord?: string;
  /** At the right. */
  extra?: ReactNode;
};

/** Goods that are due, and for whom. A tap opens their production. */
export function TaskCard({ item, keyWord, extra }: Props) {
  const { productionFollowUpId: id, productImgUrl, productName, customerName } = item;
  return (
    <Pressable
      role="link"
      onPress={() =>
        router.push({ pathname: '/oms/followOrder/detail/[id]', params: { id, floWUpId: id } })
      }
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <BaseImage
        source={productImgUrl ? undefined : require('../../../../assets/base.png')}
        url={productImgUrl}
        width={64}
        height={64}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={[text.small, styles.name]}>
          <MarkedText keyWord={keyWord}>{productName || '-'}</MarkedText>
        </Text>
        <Fact label="剩余交付数量: " value={`${item.remainQuantity ?? 0}件`} />
        <Fact
          label="客户名称: "
          value={<MarkedText keyWord={keyWord}>{customerName || '-'}</MarkedText>}
        />
      </View>
      {extra}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  pressed: { opacity: 0.6 },
  picture: { width: 64, height: 64, borderRadius: radius.m },
  texts: { flex: 1 },
  name: { fontWeight: 'bold' },
});
