import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useStore } from 'zustand';

import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { fontSize } from '@/components/theme';

import { draftOf, drafts } from './drafts';
import {
  addMention,
  changeText,
  snapSelection,
  type EditorValue,
  type Selection,
} from './mentions';
import { MentionModal } from './MentionModal';

type Props = {
  /** The conversation whose draft is written here. */
  objectId: string;
  onFocus: () => void;
  onSubmit: () => void;
  /** Stands in the field, at its end. */
  right: ReactNode;
};

/** The field in which a message is written. An "@" at its end lets the user pick whom to mention. */
export function Editor({ objectId, onFocus, onSubmit, right }: Props) {
  const text = useStore(drafts, (all) => all[objectId]?.displayText ?? '');
  const input = useRef<TextInput>(null);
  const selection = useRef<Selection>({ start: 0, end: 0 });
  const [isPicking, setPicking] = useState(false);

  // The field moves its caret itself. It is told a place only when the text or the selection has
  // become another than it reported, and just once: it would never leave that place again.
  const [place, setPlace] = useState<Selection>();
  useEffect(() => {
    if (!place) return;
    selection.current = place;
    const timer = setTimeout(() => setPlace(undefined));
    return () => clearTimeout(timer);
  }, [place]);

  const write = (value: EditorValue) => drafts.setState({ [objectId]: value });

  const change = (reported: string) => {
    const { value, caret, isTrigger } = changeText(draftOf(objectId), reported, selection.current);
    write(value);
    setPicking(isTrigger);
    if (caret !== undefined) setPlace({ start: caret, end: caret });
  };

  const select = (reported: Selection) => {
    const snapped = snapSelection(reported, selection.current, draftOf(objectId).mentions);
    selection.current = snapped;
    if (snapped.start !== reported.start || snapped.end !== reported.end) setPlace(snapped);
  };

  const pick = (person: { id: string; name: string }) => {
    write(addMention(draftOf(objectId), person));
    setPicking(false);
    // When the picker has left the screen.
    setTimeout(() => {
      if (!input.current || input.current.isFocused()) return;
      const end = draftOf(objectId).displayText.length;
      setPlace({ start: end, end });
      input.current.focus();
    }, 600);
  };

  return (
    <>
      <NewTextInput
        inputRef={input}
        value={text}
        onChangeText={change}
        selection={place}
        onSelectionChange={({ nativeEvent }) => select(nativeEvent.selection)}
        onFocus={onFocus}
        onSubmitEditing={onSubmit}
        blurOnSubmit={false}
        returnKeyType="send"
        autoComplete="off"
        aria-label="消息"
        placeholder="请输入内容"
        right={right}
        style={styles.input}
      />
      <MentionModal visible={isPicking} onClose={() => setPicking(false)} onPick={pick} />
    </>
  );
}

const styles = StyleSheet.create({
  input: { height: 40, fontSize: fontSize.small },
});
