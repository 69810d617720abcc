import type { ReactNode } from 'react';

import { SheetFrame } from './SheetFrame';

export { maxHeight } from './ModalLayer';

type Props = {
  title?: string;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  closeModal: (visible: false) => void;
  children?: ReactNode;
};

export function PopUp({ closeModal, ...sheet }: Props) {
  return <SheetFrame onClose={closeModal} {...sheet} />;
}
