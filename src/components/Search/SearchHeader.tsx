import { useRef, useState, type ReactNode } from 'react';
import { Platform, StyleSheet, Text, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { BackIcon } from '@/components/Layout/BackIcon';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, space, text } from '@/components/theme';
import { usePageName } from '@/device/page';

type Props = {
  initialText?: string;
  placeholder?: string;
  onSearch: (text: string) => void;
  onClear: () => void;
  onChange?: (text: string) => void;
  onBlur?: (text: string) => void;
  /** Stands before the text in place of the magnifying glass. */
  left?: ReactNode;
  /** False leaves the search to the button. */
  searchesOnReturn?: boolean;
};

/** The header of a page that searches. The keyboard is open at once. */
export function SearchHeader({
  initialText = '',
  placeholder,
  onSearch,
  onClear,
  onChange,
  onBlur,
  left,
  searchesOnReturn = true,
}: Props) {
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState(initialText);
  const input = useRef<TextInput>(null);
  usePageName('搜索');
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <BackIcon />
      <NewTextInput
        inputRef={input}
        autoFocus
        selectTextOnFocus
        // With `autoFocus` an iPhone selects nothing, and a new text would follow the old one.
        onFocus={() => Platform.OS === 'ios' && input.current?.setSelection(0, text.length)}
        autoCapitalize="none"
        autoCorrect={false}
        aria-label="搜索内容"
        placeholder={placeholder}
        returnKeyType={searchesOnReturn ? 'search' : 'done'}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onChange?.(typed);
        }}
        onSubmitEditing={() => searchesOnReturn && onSearch(text)}
        onBlur={() => onBlur?.(text)}
        left={left ?? <Icon name="sousuo" size={20} color={color.secondary} style={styles.glyph} />}
        right={
          text !== '' && (
            <Pressable
              role="button"
              aria-label="清空"
              onPress={() => {
                setText('');
                onClear();
              }}
              style={styles.clear}
            >
              <Icon name="a-shidia0shanchu" size={16} color={color.secondary} />
            </Pressable>
          )
        }
        containerStyle={styles.box}
        style={styles.input}
      />
      <Pressable role="button" onPress={() => onSearch(text)} style={styles.search}>
        <Text style={styles.searchText}>搜索</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingLeft: space.m,
  },
  box: { height: 40, marginLeft: space.m, borderRadius: 20 },
  glyph: { marginLeft: space.m },
  input: { height: 40, paddingHorizontal: space.s },
  clear: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
  search: { justifyContent: 'center', height: 56, paddingLeft: space.s, paddingRight: space.m },
  searchText: { ...text.link },
});
