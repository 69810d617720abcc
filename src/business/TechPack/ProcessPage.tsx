import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Attachment } from '@/components/Attachment/Attachment';
import type { AttachmentFile } from '@/components/Attachment/Picture';
import { DetailModal, type DetailModalHandle } from '@/components/RichText/DetailModal';
import type { PackageTechnologyCategory } from '@/services/oms/informationPackage';

import { InstructionCard, type Instruction } from './InstructionCard';
import { InstructionPicture, type MarkedPicture } from './InstructionPicture';
import { OtherProcessInstruction } from './OtherProcessInstruction';

type Props = {
  instructions: readonly Instruction[];
  categories?: PackageTechnologyCategory[] | null;
  pictures: readonly MarkedPicture[];
  files: readonly AttachmentFile[];
};

/** How a garment is to be made. */
export function ProcessPage({ instructions, categories, pictures, files }: Props) {
  const sheet = useRef<DetailModalHandle>(null);
  const [chosen, setChosen] = useState<Instruction>();
  const open = (instruction: Instruction) => {
    setChosen(instruction);
    sheet.current?.open();
  };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {instructions.map((instruction) => (
        <InstructionCard
          key={instruction.label}
          {...instruction}
          onOpen={() => open(instruction)}
        />
      ))}
      <OtherProcessInstruction data={categories} />
      <InstructionPicture data={pictures} />
      <Attachment fileList={files} />
      <DetailModal ref={sheet} {...chosen} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 14, paddingBottom: 14 } });
