import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { VirtualList, type VirtualListHandle } from '@/components/BaseList/VirtualList';
import { Pressable } from '@/components/Button/Pressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { color, radius, space, text } from '@/components/theme';
import { userStore } from '@/store/userStore';
import { goBack } from '@/utils/goBack';
import { useLoad } from '@/utils/useLoad';

import { companySections, type ExpressCompany } from './companySections';
import { SearchHeader } from './SearchHeader';

type Row = { letter: string } | ExpressCompany;

const letterHeight = 36;
const companyHeight = 48;
const indexWidth = 44;

/** Picks the express company of a shipment for the screen below, which gets it as `expressCompany`. */
export function ExpressCompanySearch() {
  const companies = useStore(userStore, ({ expressCompanyList }) => expressCompanyList);
  const [searched, setSearched] = useState('');
  const choose = useAnswer();
  const { bottom } = useSafeAreaInsets();
  const load = useLoad(loadCompanies, {});

  const list = useRef<VirtualListHandle<Row>>(null);
  const found = companies.filter((company) =>
    Object.values(company).some((text) => text?.includes(searched)),
  );
  const sections = companySections(found);
  const rows = sections.flatMap(({ letter, companies: members }): Row[] => [
    { letter },
    ...members,
  ]);
  const tops = [0];
  for (const row of rows) tops.push(tops[tops.length - 1] + heightOf(row));

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <SearchHeader onSearch={setSearched} onClear={() => setSearched('')} />
      <View style={styles.card}>
        {rows.length === 0 && <Loaded load={load}>{() => <Empty />}</Loaded>}
        {rows.length > 0 && (
          <VirtualList
            ref={list}
            data={rows}
            keyExtractor={(row) => ('letter' in row ? row.letter : row.key)}
            getItemLayout={(_, index) => ({
              index,
              offset: tops[index],
              length: tops[index + 1] - tops[index],
            })}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) =>
              'letter' in item ? (
                <Text role="heading" style={styles.letter}>
                  {item.letter}
                </Text>
              ) : (
                <Pressable role="button" onPress={() => choose(item)} style={styles.company}>
                  <Text numberOfLines={1} style={text.body}>
                    {item.label || item.value}
                  </Text>
                </Pressable>
              )
            }
          />
        )}
        <View style={styles.index}>
          {sections.map(({ letter }) => (
            <Pressable
              key={letter}
              role="button"
              aria-label={`转到 ${letter}`}
              onPress={() => {
                const index = rows.findIndex((row) => 'letter' in row && row.letter === letter);
                list.current?.scrollToIndex({ index, animated: false });
              }}
              style={styles.indexEntry}
            >
              <Text style={styles.indexLetter}>{letter}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

const loadCompanies = () => userStore.getState().getExpressCompany();

const heightOf = (row: Row) => ('letter' in row ? letterHeight : companyHeight);

/** Goes back, and hands the company to the screen that is on top again. */
function useAnswer() {
  const navigation = useNavigation();
  return ({ value, label, key }: ExpressCompany) => {
    const { routes = [], index = 0 } = navigation.getState() ?? {};
    const caller = routes[index - 1];
    // After a reload the router has forgotten the caller. Only the browser still leads back to it.
    if (!caller) return goBack();
    const params = { expressCompany: JSON.stringify({ value, label, key }) };
    navigation.dispatch({ type: 'POP_TO', payload: { name: caller.name, params, merge: true } });
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  card: {
    flex: 1,
    marginHorizontal: space.m,
    overflow: 'hidden',
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
  letter: {
    ...text.muted,
    height: letterHeight,
    lineHeight: letterHeight,
    paddingLeft: space.m,
  },
  company: {
    justifyContent: 'center',
    height: companyHeight,
    marginRight: 18,
    paddingLeft: space.m,
    paddingRight: indexWidth - 18,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  index: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    width: indexWidth,
  },
  // As high as a finger; of many letters each gets its share of the page.
  indexEntry: { flexShrink: 1, alignItems: 'flex-end', justifyContent: 'center', height: 44 },
  indexLetter: { ...text.note, width: 18, color: '#007aff', textAlign: 'center' },
});
