import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';

type Props = {
  terms: readonly string[];
  /** How many are shown until somebody asks for more. */
  few?: number;
  onChoose: (term: string) => void;
  onForget: () => void;
  /** Stand in the place of the terms. */
  children?: ReactNode;
};

/** What was searched before, to search it again. */
export function SearchedTerms({ terms, few = Infinity, onChoose, onForget, children }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <>
      <View style={styles.title}>
        <Text role="heading" style={text.muted}>
          历史搜索
        </Text>
        <Pressable role="button" aria-label="清空历史" onPress={onForget} style={styles.forget}>
          <Icon name="a-tongyongaNlajitong" size={20} color={color.secondary} />
        </Pressable>
      </View>
      {children ?? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.terms}>
          {(isExpanded ? terms : terms.slice(0, few)).map((term) => (
            <Chip key={term} onPress={() => onChoose(term)}>
              {term}
            </Chip>
          ))}
          {!isExpanded && terms.length > few && (
            <Chip onPress={() => setExpanded(true)}>加载更多</Chip>
          )}
        </ScrollView>
      )}
    </>
  );
}

function Chip({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.chip}>
      <Text numberOfLines={1} style={text.body}>
        {children}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingLeft: space.m,
  },
  forget: { alignItems: 'center', justifyContent: 'center', width: 44, height: 48 },
  terms: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingBottom: space.xl,
  },
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    height: 40,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
});
