import { View } from 'react-native';

import { RenderLeaf } from '@/components/RichText/RenderLeaf';
import type { RichTextParagraph } from '@/components/RichText/types';

export function Paragraphs({ desc }: { desc: readonly RichTextParagraph[] }) {
  return (
    <View>
      {desc.map((paragraph, index) => (
        <RenderLeaf key={index} {...paragraph} />
      ))}
    </View>
  );
}
