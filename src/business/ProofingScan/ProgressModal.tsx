import { useImperativeHandle, useState, type Ref } from 'react';

import { useHasBeen } from '@/utils/useHasBeen';

import { ProgressSheet } from './ProgressSheet';

export type ProgressModalHandle = { open: () => void; hidden: () => void };

type Props = {
  ref: Ref<ProgressModalHandle>;
  /** The user's tasks lie behind the sheet, so it doesn't lead to them. */
  isAboveTasks?: boolean;
};

/** How far the scanned proofing order is, node by node. Every main tab has one: it is made when it opens. */
export function ProgressModal({ ref, isAboveTasks = false }: Props) {
  const [isOpen, setOpen] = useState(false);
  const hidden = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), hidden }));
  const hasBeenOpen = useHasBeen(isOpen);
  if (!hasBeenOpen) return null;
  return <ProgressSheet visible={isOpen} onClose={hidden} isAboveTasks={isAboveTasks} />;
}
