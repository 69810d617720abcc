import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/components/Card/Card';
import { color, space, text } from '@/components/theme';
import type { PackageTechnologyCategory } from '@/services/oms/informationPackage';
import { asList } from '@/utils/asList';
import { formatText } from '@/utils/format';

import { Paragraphs } from './Paragraphs';
import { hasText, readRichText } from './richText';

type Props = {
  data?: PackageTechnologyCategory[] | null;
  cardStyle?: StyleProp<ViewStyle>;
};

/** The processes that have no card of their own, with what is asked of each. */
export function OtherProcessInstruction({ data, cardStyle }: Props) {
  const rows = asList(data).map(({ technologyCategory, technologyDescription }) => ({
    technologyCategory,
    desc: readRichText(technologyDescription),
  }));
  return (
    <Card
      title="其他工艺"
      hasSetCollapsed={false}
      isEmpty={rows.length === 0}
      cardStyle={[styles.card, cardStyle]}
    >
      <View style={styles.header}>
        <Text style={[styles.label, styles.category]}>工艺类别</Text>
        <Text style={[styles.label, styles.desc]}>工艺描述</Text>
      </View>
      {rows.map(({ technologyCategory, desc }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[text.small, styles.category]}>{formatText(technologyCategory)}</Text>
          <View style={styles.desc}>
            {hasText(desc) ? <Paragraphs desc={desc} /> : <Text style={text.note}>暂无数据</Text>}
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.m, padding: 14 },
  header: { flexDirection: 'row', alignItems: 'center', height: 32 },
  row: {
    flexDirection: 'row',
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  category: { flex: 1, paddingRight: 32 },
  desc: { flex: 2 },
  label: { ...text.note },
});
