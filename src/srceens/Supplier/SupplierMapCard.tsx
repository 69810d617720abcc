import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Pressable } from '@/components/Button/Pressable';
import { color, panel, space, text } from '@/components/theme';
import type { SupplierRecord } from '@/services/developecenter/supplier';

import { SupplierHead, SupplierPlace } from './SupplierHead';
import { useReach } from './useReach';

export function SupplierMapCard({ supplier }: { supplier: SupplierRecord }) {
  const { canCall, callTel, openMap, sheets } = useReach(supplier);
  const { id } = supplier;
  return (
    <View style={styles.card}>
      <SupplierHead supplier={supplier} empty="" />
      <View style={styles.place}>
        <SupplierPlace supplier={supplier} />
      </View>
      <View style={styles.foot}>
        <Pressable
          role="link"
          onPress={() => router.push({ pathname: '/supplier/detail/[id]', params: { id } })}
          style={styles.link}
        >
          <Text style={text.link}>供应商详情 &gt;</Text>
        </Pressable>
        {canCall && (
          <ButtonWrapper type="default" onPress={callTel}>
            电话
          </ButtonWrapper>
        )}
        <ButtonWrapper onPress={openMap}>导航</ButtonWrapper>
      </View>
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, flex: 1, padding: space.m },
  place: {
    flex: 1,
    marginTop: space.s,
    paddingTop: space.s,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  link: { flex: 1, justifyContent: 'center', height: 44 },
});
