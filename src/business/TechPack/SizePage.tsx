import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Attachment } from '@/components/Attachment/Attachment';
import type { AttachmentFile } from '@/components/Attachment/Picture';
import { Card } from '@/components/Card/Card';
import { StackedFact } from '@/components/Text/StackedFact';
import { space, text } from '@/components/theme';
import { DATE_TIME_FORMAT, formatText } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { MeasuringBlock, type MeasuringPosition } from './MeasuringBlock';

type Props = {
  gradingMan?: string | null;
  gradingTime?: string | null;
  patternMan?: string | null;
  unit?: string;
  positions: readonly MeasuringPosition[];
  files: readonly AttachmentFile[];
};

/** How a garment measures, position by position and size by size. */
export function SizePage({ unit, positions, files, ...people }: Props) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Card title="基本信息">
        <View style={styles.people}>
          <StackedFact label="放码人:" value={people.gradingMan} />
          <StackedFact label="放码时间:" value={phoneTime(people.gradingTime, DATE_TIME_FORMAT)} />
          <StackedFact label="纸样人:" value={people.patternMan} />
        </View>
      </Card>
      <Card
        title="尺寸指示"
        hasSetCollapsed={false}
        headerRight={<Text style={text.note}>测量单位：{formatText(unit)}</Text>}
      >
        {positions.map((position, index) => (
          <MeasuringBlock key={index} {...position} isLast={index === positions.length - 1} />
        ))}
      </Card>
      <Attachment fileList={files} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.m },
  people: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: space.m },
});
