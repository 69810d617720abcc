import { useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

const facts = Array.from({ length: 12 }, (_, i) => `金额 ${i}`);
const columns = Array.from({ length: 12 }, (_, i) => `列 ${i}`);
const lines = Array.from({ length: 500 }, (_, i) => `款 ${i}`);

function Line({ cells, isHead = false }: { cells: string[]; isHead?: boolean }) {
  return (
    <View style={styles.line}>
      {cells.map((text) => (
        <View key={text} style={styles.cell}>
          <Text style={isHead && styles.head}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/** Some facts, and a table of 500 lines below them: React Native's own list draws those around the screen. */
export default function Lines() {
  const [current, setCurrent] = useState(0);
  return (
    <View style={styles.fill}>
      <View style={styles.line}>
        {['对账', '开票'].map((tab, index) => (
          <Pressable key={tab} role="button" style={styles.fact} onPress={() => setCurrent(index)}>
            <Text style={index === current && styles.on}>{tab}</Text>
          </Pressable>
        ))}
      </View>
      {facts.map((text) => (
        <View key={text} style={styles.fact}>
          <Text style={styles.head}>{text}</Text>
          <Text>{text.length * 1234.5}</Text>
        </View>
      ))}
      <ScrollView horizontal style={styles.fill}>
        <FlatList
          testID="opened"
          data={lines}
          renderItem={({ item }) => <Line cells={columns.map((column) => `${item} ${column}`)} />}
          ListHeaderComponent={<Line cells={columns} isHead />}
          initialNumToRender={10}
          windowSize={3}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { flexDirection: 'row' },
  fact: { flexDirection: 'row', justifyContent: 'space-between', padding: 8 },
  on: { color: '#1677ff' },
  head: { color: '#888' },
  cell: { width: 100, padding: 8, borderWidth: 1, borderColor: '#eee' },
});
