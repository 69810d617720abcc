import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { FactPairs } from '@/business/Sample/FactPairs';
import { SectionCard } from '@/business/Sample/SectionCard';
import { PopUp } from '@/components/Sheet/PopUp';
import { space, text } from '@/components/theme';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';

import { furtherFacts, mainFacts, styleFacts } from './baseInfo';

type Props = { data: ResearchArchiveRecord | null };

/** The main facts of a sample, and all of them in a sheet. */
export function SampleArchiveBaseInfo({ data }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <SectionCard title="基本信息" onMore={() => setOpen(true)}>
      <FactPairs facts={mainFacts(data)} />
      <PopUp title="基本信息" visible={isOpen} closeModal={setOpen}>
        <BaseInfoDetail data={data} />
      </PopUp>
    </SectionCard>
  );
}

function BaseInfoDetail({ data }: Props) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <FactPairs facts={[...mainFacts(data), ...furtherFacts(data)]} />
      <Text role="heading" style={styles.title}>
        款式属性
      </Text>
      <FactPairs facts={styleFacts(data)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.m, paddingBottom: space.xl },
  title: { ...text.strong, marginVertical: space.m },
});
