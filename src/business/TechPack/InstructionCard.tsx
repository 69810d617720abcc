import { Image, StyleSheet, View } from 'react-native';

import { TitleBox } from '@/components/Card/TitleBox';
import { Empty } from '@/components/Empty/Empty';
import type { RichTextParagraph } from '@/components/RichText/types';
import { panel, space } from '@/components/theme';

import { Paragraphs } from './Paragraphs';
import { hasText } from './richText';

export type Instruction = { label: string; desc: readonly RichTextParagraph[] };

type Props = Instruction & { onOpen: () => void };

/** The beginning of a long text. What doesn't fit fades out and is read in a sheet. */
export function InstructionCard({ label, desc, onOpen }: Props) {
  const isWritten = hasText(desc);
  return (
    <View style={styles.card}>
      <TitleBox title={label} isMore={isWritten} onPress={onOpen} />
      {isWritten ? (
        <>
          <Paragraphs desc={desc} />
          <Image
            source={require('../../../assets/shade.png')}
            resizeMode="stretch"
            style={styles.shade}
          />
        </>
      ) : (
        <View style={styles.empty}>
          <Empty />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, height: 212, marginBottom: space.s, paddingHorizontal: 14, overflow: 'hidden' },
  shade: { position: 'absolute', left: 0, bottom: -2, width: '110%', height: 72 },
  empty: { height: 160 },
});
