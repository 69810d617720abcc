import { KeyboardAvoidingView } from '@/components/Layout/KeyboardAvoidingView';
import { LeaveMessage } from '@/components/LeaveMessage/LeaveMessage';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import { LogInfo } from '@/components/Timeline/LogInfo';
import { getResearchArchiveIdResearchArchiveDetail } from '@/services/developecenter/researchArchive';
import { useLoad } from '@/utils/useLoad';

import { SampleArchiveBaseInfo } from './SampleArchiveBaseInfo';
import { SampleArchiveHeader } from './SampleArchiveHeader';
import { SkuInfo } from './SkuInfo';
import { SpecialProcess } from './SpecialProcess';

/** One sample. What isn't part of its record is loaded beside it. */
export function SampleArchiveDetail({ id }: { id: string }) {
  const archive = useLoad(getResearchArchiveIdResearchArchiveDetail, id ? { id } : null);
  const { data } = archive;
  return (
    <KeyboardAvoidingView isStandardNavigator={false}>
      <StickTabsDetailPage
        navHeader={data?.sampleCode || '样衣详情'}
        header={<SampleArchiveHeader data={data} />}
        tabs={[
          {
            key: 'BasicInfo',
            title: '基本信息',
            component: <SampleArchiveBaseInfo load={archive} />,
          },
          { key: 'SKU', title: 'SKU', component: data !== undefined && <SkuInfo data={data} /> },
          { key: 'SpecialProcess', title: '特殊工艺', component: <SpecialProcess id={id} /> },
          { key: 'Message', title: '留言', component: <LeaveMessage /> },
          { key: 'LogInfo', title: '日志', component: <LogInfo id={id} /> },
        ]}
      />
    </KeyboardAvoidingView>
  );
}
