import { StyleSheet, View } from 'react-native';

import { color, fontSize as sizes, space } from '@/components/theme';

import { HtmlParagraph } from './HtmlParagraph';
import { HtmlPicture } from './HtmlPicture';
import { HtmlTable } from './HtmlTable';
import { HtmlVideo } from './HtmlVideo';
import { parseHtml } from './parseHtml';
import type { Block } from './types';

type Look = {
  /** The width for pictures, videos and tables: none is wider. */
  mediaWidth: number;
  /** No picture is higher. */
  pictureHeight?: number;
  /** The size of a plain text. */
  fontSize?: number;
};

type Props = Look & {
  html?: string | null;
  /** Line feeds break the line, as in a typed text. */
  keepsLines?: boolean;
};

/** HTML that anybody may have written, drawn as views: nothing in it runs. */
export function Html({ html, keepsLines, ...look }: Props) {
  return (
    <View>
      <Blocks blocks={parseHtml(html ?? '', { keepsLines })} {...look} />
    </View>
  );
}

function Blocks({ blocks, ...look }: Look & { blocks: readonly Block[] }) {
  const { mediaWidth, pictureHeight, fontSize = sizes.body } = look;
  return blocks.map((block, index) => {
    switch (block.type) {
      case 'paragraph':
        return <HtmlParagraph key={index} fontSize={fontSize} {...block} />;
      case 'picture':
        return (
          <HtmlPicture key={index} {...block} maxWidth={mediaWidth} maxHeight={pictureHeight} />
        );
      case 'video':
        return <HtmlVideo key={index} {...block} maxWidth={mediaWidth} />;
      case 'table':
        return (
          <HtmlTable
            key={index}
            rows={block.rows}
            width={mediaWidth}
            renderCell={(cell, width) => (
              <Blocks {...look} blocks={cell.blocks} mediaWidth={width} />
            )}
          />
        );
      case 'line':
        return <View key={index} style={styles.line} />;
    }
  });
}

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: space.s, backgroundColor: color.faint },
});
