import { useImperativeHandle, useState, type Ref } from 'react';
import { Dimensions, ScrollView } from 'react-native';

import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';

import { RenderLeaf } from './RenderLeaf';
import type { RichTextParagraph } from './types';

export type DetailModalHandle = { open: () => void; hide: () => void };

type Props = {
  ref: Ref<DetailModalHandle>;
  label?: string;
  desc?: readonly RichTextParagraph[];
};

/** A whole text in a sheet, for reading. */
export function DetailModal({ ref, label, desc = [] }: Props) {
  const [isOpen, setOpen] = useState(false);
  const hide = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), hide }));
  return (
    <BottomSheetModal title={label} visible={isOpen} onClose={hide}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={content}>
        {desc.map((paragraph, index) => (
          <RenderLeaf key={index} {...paragraph} isDialog />
        ))}
      </ScrollView>
    </BottomSheetModal>
  );
}

/** The sheet has the same height for every text. */
const content = { minHeight: Dimensions.get('window').height, padding: 14 };
