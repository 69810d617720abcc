import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { Fact } from '@/components/Text/Fact';
import { radius, space, text } from '@/components/theme';

/** What is shown of a style or a sample. */
export type Subject = {
  url?: string | null;
  name?: string | null;
  code?: string | null;
  facts?: [label: string, value: string | null | undefined][];
};

type Props = Subject & {
  /** Of the picture. */
  size: number;
  /** Stands beside the name. */
  children?: ReactNode;
};

export function SubjectView({ url, name, code, facts = [], size, children }: Props) {
  return (
    <View style={styles.subject}>
      <BaseImage
        url={url}
        width={2 * size}
        height={2 * size}
        contentFit="cover"
        style={{ width: size, height: size, borderRadius: radius.m }}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name || '-'}
          </Text>
          {children}
        </View>
        <Text numberOfLines={1} style={text.note}>
          {code || '-'}
        </Text>
        {facts.map(([label, value]) => (
          <Fact key={label} label={label} value={value} numberOfLines={1} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  subject: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
});
