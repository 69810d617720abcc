import type { ReactNode, Ref } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';

import { window, type ModalHandle } from './ModalLayer';
import { SheetFrame } from './SheetFrame';

export const maxHeight = (Platform.OS === 'android' ? 0.7 : 0.8) * window.height;

type Props = {
  ref?: Ref<ModalHandle>;
  title?: string;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  /** Laid over the sheet's own style. */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function BottomSheetModal({ contentStyle, ...sheet }: Props) {
  return <SheetFrame maxHeight={maxHeight} style={contentStyle} {...sheet} />;
}
