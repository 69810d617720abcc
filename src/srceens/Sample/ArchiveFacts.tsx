import { Text } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { text } from '@/components/theme';
import type { ResearchArchiveRecord } from '@/services/developecenter/researchArchive';
import { DATE_FORMAT, formatDate } from '@/utils/format';

/** What both cards of a sample say below its name. */
export function ArchiveFacts({ archive }: { archive: ResearchArchiveRecord }) {
  const { sampleCode, brandName, creationTime, designName } = archive;
  return (
    <>
      <Text numberOfLines={1} style={text.note}>
        {sampleCode}
      </Text>
      <Fact label="品牌: " value={brandName} empty="" numberOfLines={1} />
      <Fact label="创建时间: " value={formatDate(creationTime, DATE_FORMAT)} />
      <Fact label="设计师: " value={designName} empty="" numberOfLines={1} />
    </>
  );
}
