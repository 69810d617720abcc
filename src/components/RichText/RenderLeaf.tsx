import { StyleSheet, Text } from 'react-native';

import { fontSize, text } from '@/components/theme';

import type { RichTextLeaf, RichTextParagraph } from './types';

type Props = RichTextParagraph &
  Partial<Omit<RichTextLeaf, 'text'>> & {
    /** Wider lines, for a text that fills a sheet. */
    isDialog?: boolean;
  };

/** One paragraph. A style flag given here holds for all of it. */
export function RenderLeaf({ children = [], isDialog = false, ...shared }: Props) {
  return (
    <Text style={[styles.paragraph, isDialog && styles.dialog]}>
      {children.map((leaf, index) => (
        <TextRender key={index} {...leaf} {...shared} />
      ))}
    </Text>
  );
}

function TextRender({ text, bold, italic, underline, markRed, amplification }: RichTextLeaf) {
  return (
    <Text
      style={[
        bold && styles.bold,
        amplification && styles.large,
        italic && styles.italic,
        underline && styles.underline,
        markRed && styles.red,
      ]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  // An empty paragraph is an empty line.
  paragraph: { ...text.small, minHeight: 20 },
  dialog: { minHeight: 24, lineHeight: 24 },
  bold: { fontWeight: '700' },
  large: { fontSize: fontSize.large, lineHeight: 32 },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
  red: { color: '#FF0000' },
});
