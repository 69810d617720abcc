import { router } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { OperationModal, type OperationModalHandle } from '@/components/BaseList/OperationModal';
import { Pressable } from '@/components/Button/Pressable';
import { Loaded } from '@/components/Empty/Loaded';
import { Icon } from '@/components/Icon/Icon';
import { SearchHeader } from '@/components/Search/SearchHeader';
import { SearchedTerms } from '@/components/Search/SearchedTerms';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { color, panel, space, text } from '@/components/theme';
import { omsTaskSearchStore } from '@/store/portalStores';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { MarkedText } from './MarkedText';
import { searchTypes } from './searchTypes';

/** Finds deliveries by goods or by customer. */
export function SearchTask() {
  const [type, setType] = useState(searchTypes[0]);
  const [fieldCount, setFieldCount] = useState(0);
  const [typed, setTyped] = useState('');
  // The text that stands after a pause in typing. Suggestions are loaded for this one, and not for each letter.
  const [rested, setRested] = useState('');
  if (typed === '' && rested !== '') setRested('');
  useEffect(() => {
    const pause = setTimeout(() => setRested(typed), 300);
    return () => clearTimeout(pause);
  }, [typed]);
  const suggestions = useLoad(type.suggest, rested || null);

  const terms = useStore(omsTaskSearchStore, ({ list }) => list);
  const [isForgetting, setForgetting] = useState(false);
  const types = useRef<OperationModalHandle>(null);
  const search = (containsKey: string) =>
    router.push({
      pathname: '/oms/searchTask/searchDetail',
      params: { containsKey, containsType: type.value, keyWord: typed },
    });
  return (
    <View style={styles.page}>
      <SearchHeader
        // Whoever has chosen a type starts with an empty field.
        key={fieldCount}
        placeholder="请输入搜索内容"
        searchesOnReturn={false}
        left={
          <Pressable
            role="button"
            aria-label={`搜索${type.label}`}
            onPress={() => types.current?.open()}
            style={styles.type}
          >
            <Text style={text.body}>{type.label}</Text>
            <Icon name="xiasanjiao" size={12} color={color.secondary} />
            <View style={styles.line} />
          </Pressable>
        }
        onChange={setTyped}
        onClear={() => setTyped('')}
        onBlur={remember}
        onSearch={search}
      />
      <SearchedTerms terms={terms} onChoose={search} onForget={() => setForgetting(true)}>
        {rested ? (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.names}>
            <View style={panel}>
              <Loaded load={suggestions}>
                {(names) =>
                  asList(names).map((name, index) => (
                    <Pressable
                      key={index}
                      role="button"
                      onPress={() => search(name)}
                      style={styles.name}
                    >
                      <Text style={text.body}>
                        <MarkedText keyWord={typed}>{name}</MarkedText>
                      </Text>
                    </Pressable>
                  ))
                }
              </Loaded>
            </View>
          </ScrollView>
        ) : null}
      </SearchedTerms>
      <OperationModal
        ref={types}
        title="选择类型"
        btnList={searchTypes.map((option) => ({ label: option.label, value: option }))}
        onChange={(chosen) => {
          types.current?.hidden();
          // A field that the sheet still covers can't take the focus.
          setTimeout(() => {
            setType(chosen);
            setTyped('');
            setFieldCount((count) => count + 1);
          });
        }}
      />
      <ConfirmModal
        visible={isForgetting}
        onClose={setForgetting}
        handleConfirm={() => {
          omsTaskSearchStore.setState({ list: [] });
          setForgetting(false);
        }}
      >
        请确认是否需要删除历史搜索记录
      </ConfirmModal>
    </View>
  );
}

/** Each text once, in the place where it was first. */
function remember(term: string) {
  omsTaskSearchStore.setState(({ list }) =>
    term === '' || list.includes(term) ? {} : { list: [...list, term] },
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  type: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    height: 40,
    paddingLeft: space.l,
  },
  line: { width: 1, height: 16, marginLeft: space.xs, backgroundColor: color.faint },
  names: { paddingHorizontal: space.m, paddingBottom: space.xl },
  name: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
});
