import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color, text } from '@/components/theme';
import { Scope } from '@/device/scope';
import { messageStore } from '@/store/messageStore';

import { MentionMessageList, MessageList, UnMessageList } from './MessageLists';

const tabs = [
  { title: '全部', List: MessageList },
  { title: '未读', List: UnMessageList },
  { title: '@我', List: MentionMessageList },
];
const mentions = 2;

/**
 * The message centre: three lists side by side, each made when it is first shown. Every start of the
 * app draws it, and the tab view of the other screens would cost a tenth of that start.
 */
export function MessageTab() {
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  const [made, setMade] = useState([0]);

  const show = (index: number) => {
    if (index === current) return;
    setCurrent(index);
    if (!made.includes(index)) setMade([...made, index]);
    if (index === mentions) void messageStore.getState().getMotionMessageInstructMessages();
  };
  return (
    <>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ title }, index) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={index === current}
            tabIndex={index === current ? 0 : -1}
            onPress={() => pager.current?.scrollTo({ x: index * width, animated: false })}
            style={styles.tab}
          >
            <Text
              allowFontScaling={false}
              style={[text.muted, index === current && styles.focused]}
            >
              {title}
            </Text>
            {index === current && <View style={styles.mark} />}
          </Pressable>
        ))}
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => show(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {tabs.map(({ title, List }, index) => (
          <Scope
            key={title}
            isCovered={index !== current}
            aria-hidden={index !== current}
            style={[styles.page, { width }]}
          >
            {made.includes(index) && <List />}
          </Scope>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  // Without it, a browser makes the page as high as its list, which then draws every row.
  page: { height: '100%' },
  tab: { width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  focused: { color: color.primary },
  mark: {
    position: 'absolute',
    bottom: 4,
    width: 30,
    height: 2,
    borderRadius: 1,
    backgroundColor: color.primary,
  },
});
