import { Image, StyleSheet, Text, View } from 'react-native';

import { color, radius, space, text } from '@/components/theme';

export type LeaveMessageItem = { name: string; day: string; content: string };

export function LeaveMessageRow({ name, day, content }: LeaveMessageItem) {
  return (
    <View style={styles.row}>
      <Image source={require('../../../assets/avatar.png')} style={styles.avatar} />
      <View style={styles.message}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={[text.note, styles.name]}>
            {name}
          </Text>
          <Text style={text.note}>{day}</Text>
        </View>
        <View style={styles.bubble}>
          <Text style={text.small}>{content}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  message: { flex: 1, alignItems: 'flex-start', gap: space.xs },
  head: { flexDirection: 'row', gap: space.s },
  name: { maxWidth: 200 },
  bubble: {
    maxWidth: '100%',
    padding: space.s,
    borderRadius: radius.m,
    borderTopLeftRadius: 0,
    backgroundColor: color.background,
  },
});
