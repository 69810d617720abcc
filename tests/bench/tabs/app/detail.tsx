import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

const tabs = [
  '基本信息',
  '尺码',
  '面料',
  '工艺',
  '打样',
  '质检',
  '生产',
  '交付',
  '对账',
  '附件',
  '日志',
];

function Panel({ tab }: { tab: string }) {
  return (
    <ScrollView testID="opened">
      {Array.from({ length: 40 }, (_, i) => (
        <View key={i} style={styles.line}>
          <Text style={styles.label}>
            {tab} {i}
          </Text>
          <Text style={styles.value}>值 {i * 37}</Text>
          <Text style={styles.more}>›</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/** Eleven tabs, of which those are made that were opened. */
export default function Detail() {
  const [current, setCurrent] = useState(0);
  const [seen, setSeen] = useState([0]);
  const open = (index: number) => {
    setCurrent(index);
    setSeen((known) => [...new Set([...known, index])]);
  };
  return (
    <View style={styles.fill}>
      <ScrollView horizontal style={styles.bar}>
        {tabs.map((tab, index) => (
          <Pressable key={tab} role="button" style={styles.tab} onPress={() => open(index)}>
            <Text style={index === current && styles.on}>{tab}</Text>
          </Pressable>
        ))}
      </ScrollView>
      {tabs.map(
        (tab, index) =>
          seen.includes(index) && (
            <View key={tab} style={index === current ? styles.fill : styles.off}>
              <Panel tab={tab} />
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  off: { display: 'none' },
  bar: { flexGrow: 0 },
  tab: { padding: 12 },
  on: { color: '#1677ff' },
  line: { flexDirection: 'row', padding: 12, borderBottomWidth: 1, borderColor: '#eee' },
  label: { width: 120, color: '#888' },
  value: { flex: 1 },
  more: { width: 12 },
});
