import { router, type Href } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';

import { SearchHeader } from './SearchHeader';
import { saveTerms, termsOf, withTerm } from './searchHistory';
import { useRouteTexts } from './useRouteTexts';

const few = 9;

/** Searches a list: `back` is the list's route, which gets the text as its `searchValue`. */
export function CommonSearch() {
  const {
    back = '',
    value,
    placeholder,
    otherParams = '',
  } = useRouteTexts<'back' | 'value' | 'placeholder' | 'otherParams'>();
  const [terms, setTerms] = useState(() => termsOf(back));
  const [isExpanded, setExpanded] = useState(false);

  const returnWith = (searchValue: string) => {
    // Only a screen of the app: the address of this page can come from anywhere.
    if (!/^\/\w/.test(back)) return;
    const params = { ...readRecord(otherParams), searchValue };
    router.dismissTo({ pathname: back, params } as Href);
  };
  const search = (text: string) => {
    if (back) saveTerms(back, withTerm(termsOf(back), text));
    returnWith(text);
  };
  const forget = () => {
    saveTerms(back, []);
    setTerms([]);
  };

  return (
    <View style={styles.page}>
      <SearchHeader
        initialText={value}
        placeholder={placeholder}
        onSearch={search}
        onClear={() => returnWith('')}
      />
      <View style={styles.title}>
        <Text role="heading" style={text.muted}>
          历史搜索
        </Text>
        <Pressable role="button" aria-label="清空历史" onPress={forget} style={styles.forget}>
          <Icon name="a-tongyongaNlajitong" size={20} color={color.secondary} />
        </Pressable>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.terms}>
        {(isExpanded ? terms : terms.slice(0, few)).map((term) => (
          <Chip key={term} onPress={() => returnWith(term)}>
            {term}
          </Chip>
        ))}
        {!isExpanded && terms.length > few && (
          <Chip onPress={() => setExpanded(true)}>加载更多</Chip>
        )}
      </ScrollView>
    </View>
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

/** What isn't the text of a record counts as none. */
function readRecord(text: string): object {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {};
  } catch {
    return {};
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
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
