import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SectionCard } from '@/components/Card/SectionCard';
import { EmptyCompact } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BaseImage } from '@/components/Image/BaseImage';
import { PopUp } from '@/components/Sheet/PopUp';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import {
  getResearchArchiveProcessListResearchArchiveId,
  type ResearchArchiveProcess,
} from '@/services/developecenter/researchArchive';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { EnableMark } from './EnableMark';
import { SpecialProcessDetail } from './SpecialProcessDetail';

/** What is done to a sample beside cutting and sewing. */
export function SpecialProcess({ id }: { id: string }) {
  const [isOpen, setOpen] = useState(false);
  const load = useLoad(
    getResearchArchiveProcessListResearchArchiveId,
    id ? { researchArchiveId: id } : null,
  );
  const processes = asList(load.data?.processList);
  return (
    <SectionCard
      title={load.data === undefined ? '特殊工艺' : `特殊工艺 (${processes.length})`}
      onMore={processes.length > 0 ? () => setOpen(true) : undefined}
    >
      <Loaded load={load}>
        {() =>
          processes.length > 0 ? (
            <View style={styles.rows}>
              {processes.map((process) => (
                <ProcessRow key={process.id} process={process} />
              ))}
            </View>
          ) : (
            <EmptyCompact />
          )
        }
      </Loaded>
      <PopUp title="特殊工艺" visible={isOpen} closeModal={setOpen}>
        <SpecialProcessDetail data={processes} />
      </PopUp>
    </SectionCard>
  );
}

function ProcessRow({ process }: { process: ResearchArchiveProcess }) {
  return (
    <View style={styles.row}>
      <BaseImage
        url={addressOf(process.imageFile)}
        width={48}
        height={48}
        contentFit="cover"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {process.processName}
          </Text>
          <EnableMark isEnable={process.isEnable} />
        </View>
        <View style={styles.line}>
          <Fact
            label="工艺类型："
            value={process.processCategoryName}
            empty=""
            numberOfLines={1}
            style={styles.half}
          />
          <Fact
            label="部位："
            value={process.processPosition}
            empty=""
            numberOfLines={1}
            style={styles.half}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.m },
  row: { flexDirection: 'row', gap: space.s },
  picture: {
    width: 48,
    height: 48,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.faint,
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flex: 1 },
  half: { flex: 1 },
});
