import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Card } from '@/components/Card/Card';
import { DragSort } from '@/components/DragSort/DragSort';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';
import type { NoticeType } from '@/services/marketplacecenter/notificationManage';

export type Columns = { added: NoticeType[]; others: NoticeType[] };

type Props = { columns: Columns; onChange: (columns: Columns) => void };

const without = (types: NoticeType[], { id }: NoticeType) => types.filter((type) => type.id !== id);

/** The types that have a tab, to be dragged and removed, above those that can be added. */
export function SortNotice({ columns: { added, others }, onChange }: Props) {
  const [isDragging, setDragging] = useState(false);
  // Each card has room for every type, so that nothing moves when one changes sides.
  const height = { minHeight: 68 + 50 * Math.ceil((added.length + others.length) / 4) };
  return (
    <ScrollView
      scrollEnabled={!isDragging}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <Card
        hasSetCollapsed={false}
        cardStyle={height}
        title={
          <Text style={text.strong}>
            已添加<Text style={styles.hint}>{'  拖动可排序'}</Text>
          </Text>
        }
      >
        <DragSort
          data={added}
          columns={4}
          nameOf={({ typeName }) => typeName}
          renderItem={(type) => <TypeName type={type} />}
          onSort={(sorted) => onChange({ added: sorted, others })}
          onDragging={setDragging}
          onRemove={(type) => onChange({ added: without(added, type), others: [...others, type] })}
        />
      </Card>
      <Card hasSetCollapsed={false} cardStyle={height} title="未添加">
        <View style={styles.grid}>
          {others.map((type) => (
            <Pressable
              key={type.id}
              role="button"
              aria-label={`添加${type.typeName ?? ''}`}
              onPress={() => onChange({ added: [...added, type], others: without(others, type) })}
              style={styles.cell}
            >
              <TypeName type={type} />
              <Icon name="jia" size={16} color={color.primary} style={styles.add} />
            </Pressable>
          ))}
        </View>
      </Card>
    </ScrollView>
  );
}

function TypeName({ type }: { type: NoticeType }) {
  return (
    <View style={styles.box}>
      <Text numberOfLines={1} style={styles.name}>
        {type.typeName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m, paddingBottom: 100 },
  hint: { ...text.note, fontWeight: 'normal' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  cell: { width: '25%' },
  // The glyph in the corner lies half outside of the border.
  box: {
    height: 34,
    marginTop: 6,
    marginRight: space.s,
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderColor: color.faint,
    borderRadius: radius.m,
  },
  name: { ...text.small, textAlign: 'center' },
  add: { position: 'absolute', top: 0, right: 0 },
});
