import type { ComponentProps } from 'react';

import type { PopUp } from './PopUp';
import { SheetFrame } from './SheetFrame';

/** A `PopUp` that is always as high as it can be, for lists that need a definite height to fill. */
export function FixedHeightPopUp({ closeModal, ...sheet }: ComponentProps<typeof PopUp>) {
  return <SheetFrame isFixed onClose={closeModal} {...sheet} />;
}
