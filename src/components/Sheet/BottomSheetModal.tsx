import type { ReactNode } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';

import { window, type ModalLayerProps } from './ModalLayer';
import { SheetFrame } from './SheetFrame';

export const maxHeight = (Platform.OS === 'android' ? 0.7 : 0.8) * window.height;

type Props = Omit<ModalLayerProps, 'dimTime'> & {
  title?: string;
  /** Laid over the sheet's own style. */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function BottomSheetModal({ contentStyle, ...sheet }: Props) {
  return <SheetFrame maxHeight={maxHeight} style={contentStyle} {...sheet} />;
}
