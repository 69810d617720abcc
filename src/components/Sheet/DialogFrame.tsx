import type { ReactNode, Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { panel } from '@/components/theme';

import { maxHeight, ModalLayer, type ModalHandle } from './ModalLayer';
import { TitleRow } from './TitleRow';

/** What every dialog takes. */
export type DialogProps = {
  ref?: Ref<ModalHandle>;
  /** Without one there is no title row. */
  title?: string;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
  /**
   * What "确定" does. The dialog stays open until its owner hides it. While the promise is pending,
   * further taps are ignored.
   */
  handleConfirm?: () => unknown;
  /** Laid over the style of the layer, to move the whole dialog. */
  modalStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Props = Omit<DialogProps, 'handleConfirm' | 'children'> & {
  /** From each side of the screen. */
  margin: number;
  isTitleCentred?: boolean;
  label?: string;
  children: (close: () => void) => ReactNode;
};

/** The card in the middle of a dimmed screen. */
export function DialogFrame({
  title,
  isTitleCentred,
  label,
  margin,
  modalStyle,
  children,
  ...layer
}: Props) {
  return (
    <ModalLayer
      {...layer}
      label={title || label}
      style={[styles.layer, modalStyle]}
      contentStyle={[styles.card, { marginHorizontal: margin }]}
    >
      {(close) => (
        <>
          {Boolean(title) && <TitleRow title={title!} isCentred={isTitleCentred} onClose={close} />}
          {children(close)}
        </>
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'center' },
  card: { ...panel, flexShrink: 1, maxHeight, overflow: 'hidden' },
});
