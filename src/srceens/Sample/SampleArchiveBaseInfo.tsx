import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { FactPairs } from '@/business/Sample/FactPairs';
import { SectionCard } from '@/components/Card/SectionCard';
import { Loaded } from '@/components/Empty/Loaded';
import { PopUp } from '@/components/Sheet/PopUp';
import { space, text } from '@/components/theme';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';
import type { Load } from '@/utils/useLoad';

import { furtherFacts, mainFacts, styleFacts } from './baseInfo';

type Props = { load: Load<ResearchArchiveRecord> };

/** The main facts of a sample, and all of them in a sheet. */
export function SampleArchiveBaseInfo({ load }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <SectionCard title="基本信息" onMore={() => setOpen(true)}>
      <Loaded load={load}>{(data) => <FactPairs facts={mainFacts(data)} />}</Loaded>
      <PopUp title="基本信息" visible={isOpen} closeModal={setOpen}>
        <BaseInfoDetail data={load.data ?? null} />
      </PopUp>
    </SectionCard>
  );
}

function BaseInfoDetail({ data }: { data: ResearchArchiveRecord | null }) {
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
