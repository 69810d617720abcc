import { StyleSheet, View } from 'react-native';

import { byRecord } from '@/business/SampleGarment/byRecord';
import { FlowRecord } from '@/business/SampleGarment/FlowRecord';
import { IN_WAREHOUSE, RETURNED } from '@/business/SampleGarment/states';
import { useHeldActions } from '@/business/SampleGarment/useHeldActions';
import { useLend } from '@/business/SampleGarment/useLend';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import {
  getSampleCirculateId,
  type SampleCirculateDetail,
} from '@/services/warehousecenter/sampleCirculate';
import { useLoad } from '@/utils/useLoad';

import { BasicInfo } from './BasicInfo';
import { SampleClothesHeader } from './SampleClothesHeader';
import { SampleClothesSystemInfo } from './SampleClothesSystemInfo';

/** The circulation of one sample garment, and what the signed-in user can do with it. */
export function SampleClothesDetail({ id }: { id: string }) {
  const garment = useLoad(getSampleCirculateId, id ? { id } : null, { refreshOnReturn: true });
  const record = garment.data;
  const refresh = (known: SampleCirculateDetail) => {
    garment.correct(() => known);
    return garment.reload();
  };
  if (!record) {
    return (
      <Layout leftExtra={<BackIcon />} centerExtra="样衣借还" scroll={false}>
        <Loaded load={garment}>{() => <Empty />}</Loaded>
      </Layout>
    );
  }
  return (
    <View style={styles.page}>
      <StickTabsDetailPage
        mode="base"
        navHeader={record.sampleCode}
        header={<SampleClothesHeader record={record} />}
        tabs={[
          { key: 'BasicInfo', title: '基本信息', component: <BasicInfo record={record} /> },
          { key: 'FlowRecord', title: '流转记录', component: <FlowRecord data={record} /> },
          {
            key: 'SysInfo',
            title: '系统信息',
            component: <SampleClothesSystemInfo record={record} />,
          },
        ]}
      />
      {record.status !== RETURNED && <Actions record={record} onDone={refresh} />}
    </View>
  );
}

type ActionsProps = {
  record: SampleCirculateDetail;
  onDone: (known: SampleCirculateDetail) => unknown;
};

function Actions({ record, onDone }: ActionsProps) {
  const { lend, sheet: lendSheet } = useLend(onDone);
  const held = useHeldActions<SampleCirculateDetail>({ ...byRecord, onDone });
  return (
    <>
      <PageFooter>
        {record.status === IN_WAREHOUSE ? (
          <FooterButton isRunning={lend.isRunning} onPress={() => lend(record)}>
            借出
          </FooterButton>
        ) : (
          <>
            <FooterButton
              type="default"
              isRunning={held.takeOver.isRunning}
              onPress={() => held.takeOver(record)}
            >
              转借
            </FooterButton>
            <FooterButton isRunning={held.isReturning} onPress={() => held.bringBack(record)}>
              归还
            </FooterButton>
          </>
        )}
      </PageFooter>
      {lendSheet}
      {held.sheet}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
