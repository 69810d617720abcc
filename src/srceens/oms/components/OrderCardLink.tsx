import { useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import type { PreviewHandle } from '@/components/Image/PreviewBaseImage';
import { space } from '@/components/theme';

import { OrderCardGoods } from './OrderCardGoods';

type Props = ComponentProps<typeof OrderCardGoods> & {
  onPress: () => void;
  /** Below the style. */
  children: ReactNode;
};

/** A style on a card, with what is known of it. A tap opens its order. */
export function OrderCardLink({ onPress, children, ...goods }: Props) {
  const picture = useRef<PreviewHandle>(null);
  return (
    <Pressable
      role="link"
      // An iPhone's screen reader takes the link as one element, and can open the picture in it only by this action.
      accessibilityActions={viewing}
      onAccessibilityAction={() => picture.current?.open()}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <OrderCardGoods {...goods} pictureRef={picture} />
      {children}
    </Pressable>
  );
}

const viewing = [{ name: 'view', label: '查看图片' }];

const styles = StyleSheet.create({
  link: { gap: space.m },
  pressed: { opacity: 0.6 },
});
