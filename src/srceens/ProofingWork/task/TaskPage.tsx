import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorObj, IProgress } from '@/business/ProofingScan/progress';
import { ProofingBaseInfo } from '@/business/ProofingScan/ProofingBaseInfo';
import { color, radius, space, text } from '@/components/theme';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';

import { Remark } from './Remark';
import { TaskPeople } from './TaskPeople';
import { TimeLine } from './TimeLine';

export function TaskPage({ task }: { task: MyTaskDto }) {
  // If several people share the node, this and all below is about the user's own part.
  const state = colorObj[task.progress] ?? colorObj[IProgress.INPROGRESS]!;
  const scroll = useRef<ScrollView>(null);
  const isTyping = useRef(false);
  return (
    <ScrollView
      ref={scroll}
      // The keyboard leaves less of the page, which ends with the remark.
      onLayout={() => isTyping.current && scroll.current?.scrollToEnd()}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {task.nodeName}
        </Text>
        <View style={styles.chip}>
          <Image source={state.badge} style={styles.badge} />
          <Text style={styles.state}>{state.text}</Text>
        </View>
        <TaskPeople task={task} />
      </View>
      <Image
        source={require('../../../../assets/proofing.png')}
        resizeMode="stretch"
        style={styles.edge}
      />
      <View style={styles.body}>
        <ProofingBaseInfo data={task} />
        <View style={styles.rest}>
          <TimeLine data={task} />
          <Remark task={task} onTyping={(isNow) => (isTyping.current = isNow)} />
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 50, paddingHorizontal: 20, paddingBottom: space.s },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 68,
    paddingHorizontal: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
  name: { ...text.title, flexShrink: 1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: '#c4e6fe',
    backgroundColor: '#f0f9ff',
  },
  badge: { width: 12, height: 12 },
  state: { ...text.small, color: color.info },
  edge: { width: '100%', height: 16 },
  body: {
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.white,
  },
  rest: { gap: space.m, padding: space.m, paddingTop: 0 },
});
