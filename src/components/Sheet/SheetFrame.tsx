import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { color, radius } from '@/components/theme';

import { maxHeight as commonHeight, ModalLayer, type ModalLayerProps } from './ModalLayer';
import { TitleRow } from './TitleRow';

type Props = ModalLayerProps & {
  title?: string;
  /** Stands in for the title with its close glyph. */
  renderHeader?: (close: () => void) => ReactNode;
  maxHeight?: number;
  /** Keeps the sheet at its greatest height, however little it shows. */
  isFixed?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * The sheet at the lower edge of the screen, or on the keyboard while one is open. It grows with what it
 * shows and doesn't scroll by itself.
 */
export function SheetFrame({
  title = '弹框',
  renderHeader,
  maxHeight = commonHeight,
  isFixed = false,
  style,
  children,
  ...layer
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const limit = maxHeight + bottom;
  return (
    <ModalLayer
      {...layer}
      label={title}
      slideFrom={{ y: limit }}
      // A high sheet that the keyboard lifts must not cover the status bar.
      style={[styles.layer, { paddingTop: top }]}
      contentStyle={[
        styles.sheet,
        { maxHeight: limit, paddingBottom: bottom },
        isFixed && { height: limit },
        style,
      ]}
    >
      {(close) => (
        <>
          {renderHeader ? renderHeader(close) : <TitleRow title={title} onClose={close} />}
          {children}
        </>
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
});
