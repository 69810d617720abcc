import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { Instruction } from '@/business/TechPack/InstructionCard';
import { InstructionPicture } from '@/business/TechPack/InstructionPicture';
import { toInstructions, toMarkedPictures } from '@/business/TechPack/instructions';
import { OtherProcessInstruction } from '@/business/TechPack/OtherProcessInstruction';
import { Paragraphs } from '@/business/TechPack/Paragraphs';
import { hasText } from '@/business/TechPack/richText';
import { EmptyCompact } from '@/components/Empty/Empty';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';
import type { TechnologyInstructe } from '@/services/developecenter/standardInfoPackage';
import { formatDate } from '@/utils/format';

type Props = {
  instruction: TechnologyInstructe | null | undefined;
  /** Without its author and the criteria of acceptance. */
  isShort?: boolean;
};

/** How a garment is to be made, for somebody who checks it. It stands in a card or a sheet. */
export function TechnologyView({ instruction, isShort = false }: Props) {
  const texts = toInstructions(instruction ?? {});
  return (
    <View style={styles.view}>
      {!isShort && (
        <View style={styles.author}>
          <Fact label="工艺人: " value={instruction?.technologyMan} />
          <Fact label="工艺时间: " value={formatDate(instruction?.technologyTime)} />
        </View>
      )}
      {(isShort ? texts.slice(0, 2) : texts).map((written) => (
        <TextBox key={written.label} {...written} />
      ))}
      <OtherProcessInstruction
        data={instruction?.technologyInstructeCategories}
        cardStyle={styles.section}
      />
      <InstructionPicture data={toMarkedPictures(instruction ?? {})} cardStyle={styles.section} />
    </View>
  );
}

/** A long text scrolls in its box. */
function TextBox({ label, desc }: Instruction) {
  return (
    <View>
      <Text style={text.strong}>{label}</Text>
      {hasText(desc) ? (
        <ScrollView nestedScrollEnabled style={styles.text}>
          <Paragraphs desc={desc} />
        </ScrollView>
      ) : (
        <EmptyCompact />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: space.m, paddingBottom: space.m },
  author: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.xl,
    paddingBottom: space.s,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  // Half a line tells that there are more.
  text: { maxHeight: 90 },
  section: { marginBottom: 0, padding: 0, borderRadius: 0 },
});
