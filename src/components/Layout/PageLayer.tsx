import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ModalLayer, window } from '@/components/Sheet/ModalLayer';

type Props = {
  /** What a screen reader calls it. */
  label: string;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  /** Comes from below, as a sheet does. Otherwise it fades in. */
  slides?: boolean;
  /** Made afresh at each opening: usually a component that keeps the form and draws a `FullPage`. */
  children: (close: () => void) => ReactNode;
};

/** A page above its screen, which stays as it is: for a form or a choice that needs no route. */
export function PageLayer({ slides = false, ...layer }: Props) {
  return (
    <ModalLayer
      {...layer}
      slideFrom={slides ? { y: window.height } : undefined}
      contentStyle={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
