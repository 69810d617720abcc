import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';

import { AddSkuModal } from './AddSkuModal';
import type { useSkuLines } from './useSkuLines';

type Props = Pick<ReturnType<typeof useSkuLines>, 'removed' | 'takeBack'>;

export function AddSkuButton({ removed, takeBack }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)} style={styles.button}>
        <Icon name="a-tongyonga0xinzeng" size={16} color={color.primary} />
        <Text style={text.link}>添加SKU</Text>
      </Pressable>
      <AddSkuModal
        lines={removed}
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSelectConfirm={takeBack}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    height: 44,
    marginVertical: space.m,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.primary,
    borderRadius: radius.m,
  },
});
