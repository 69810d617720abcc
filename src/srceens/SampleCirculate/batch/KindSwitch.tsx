import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { ITab, type Tab } from '@/business/SampleGarment/states';
import { Pressable } from '@/components/Button/Pressable';
import { color, radius, space, text } from '@/components/theme';

import { kinds } from './batchForm';

const tabs = Object.values(ITab);

/** What the batch is for. Each keeps what was entered for it. */
export function KindSwitch({ tab }: { tab: Tab }) {
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map((one, index) => (
        <Pressable
          key={one}
          role="tab"
          aria-selected={one === tab}
          tabIndex={one === tab ? 0 : -1}
          onPress={() => router.setParams({ tab: String(one) })}
          style={[
            styles.segment,
            index === 0 && styles.first,
            index === tabs.length - 1 && styles.last,
            one === tab && styles.active,
          ]}
        >
          <Text style={one === tab ? text.link : text.muted}>批量{kinds[one].verb}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: space.m },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    marginLeft: -1,
    borderWidth: 1,
    borderColor: color.faint,
    backgroundColor: color.white,
  },
  first: { marginLeft: 0, borderTopLeftRadius: radius.m, borderBottomLeftRadius: radius.m },
  last: { borderTopRightRadius: radius.m, borderBottomRightRadius: radius.m },
  // Above the border of its neighbour.
  active: { zIndex: 1, borderColor: color.primary },
});
