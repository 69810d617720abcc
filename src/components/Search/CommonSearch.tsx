import { router, type Href } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { color } from '@/components/theme';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { SearchHeader } from './SearchHeader';
import { SearchedTerms } from './SearchedTerms';
import { saveTerms, termsOf, withTerm } from './searchHistory';

/** Searches a list: `back` is the list's route, which gets the text as its `searchValue`. */
export function CommonSearch() {
  const {
    back = '',
    value,
    placeholder,
    otherParams = '',
  } = useRouteTexts<'back' | 'value' | 'placeholder' | 'otherParams'>();
  const [terms, setTerms] = useState(() => termsOf(back));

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
      <SearchedTerms terms={terms} few={9} onChoose={returnWith} onForget={forget} />
    </View>
  );
}

/** An empty record for anything that isn't the text of one. */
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
});
