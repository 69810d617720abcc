import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { color, space } from '@/components/theme';

type Props = {
  leftExtra?: ReactNode;
  /** Buttons of the type "default", and one "primary": they stand at the right end. */
  children?: ReactNode;
};

/** The foot of a card: `<OrderCardFooter><ButtonWrapper …>接单</ButtonWrapper></OrderCardFooter>`. */
export function OrderCardFooter({ leftExtra, children }: Props) {
  return (
    <View style={styles.footer}>
      {leftExtra}
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingTop: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  buttons: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: space.m,
  },
});
