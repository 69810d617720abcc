import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';
import { withCode } from '@/utils/text';

import { BandedCard } from './BandedCard';
import type { Material } from './material';
import { MaterialFacts } from './MaterialFacts';
import { SupplierLine } from './SupplierLine';

type Props = { material: Material; picture: ReactNode; onPress: () => void };

export function MaterialCard({ material, picture, onPress }: Props) {
  return (
    <BandedCard
      title={withCode(material.mtCode, material.mtName)}
      beside={
        <Pressable role="button" onPress={onPress} style={styles.link}>
          <Text style={text.note}>详细</Text>
          <Icon name="youlayou" size={16} color={color.secondary} />
        </Pressable>
      }
      foot={<SupplierLine {...material} />}
    >
      <View style={styles.body}>
        <View style={styles.picture}>{picture}</View>
        <View style={styles.facts}>
          <MaterialFacts material={material} />
        </View>
      </View>
    </BandedCard>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', height: 48, paddingLeft: space.m },
  body: { flexDirection: 'row', gap: space.m },
  picture: { width: 80, height: 80, borderRadius: radius.m, overflow: 'hidden' },
  facts: { flex: 1 },
});
