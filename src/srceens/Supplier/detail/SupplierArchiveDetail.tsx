import { Loaded } from '@/components/Empty/Loaded';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { KeyboardAvoidingView } from '@/components/Layout/KeyboardAvoidingView';
import { LeaveMessage } from '@/components/LeaveMessage/LeaveMessage';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import { LogInfo } from '@/components/Timeline/LogInfo';
import { postSupplierIdDetail, type SupplierRecord } from '@/services/developecenter/supplier';
import { formatDate } from '@/utils/format';
import { useLoad } from '@/utils/useLoad';

import { BankList } from './BankList';
import { Category } from './Category';
import { Contacts } from './Contacts';
import { CooperationBrands } from './CooperationBrands';
import { Pay, SupplierBaseInfo } from './facts';
import { Qualification } from './Qualification';
import { SupplierHeader } from './SupplierHeader';
import type { SectionProps } from './types';

const changes: SystemInfoItem<SupplierRecord>[] = [
  { name: '创建人', key: 'creatorName' },
  { name: '创建时间', renderValue: ({ creationTime }) => formatDate(creationTime) },
  { name: '修改人', key: 'trackName' },
  { name: '修改时间', renderValue: ({ trackTime }) => formatDate(trackTime) },
];

const sections = [
  { key: 'BasicInfo', title: '基本信息', Section: SupplierBaseInfo },
  { key: 'info', title: '资质信息', Section: Qualification },
  { key: 'Payment', title: '付款信息', Section: Pay },
  { key: 'Bank', title: '银行信息', Section: BankList },
  { key: 'Category', title: '擅长品类', Section: Category },
  { key: 'CooperationBrand', title: '合作品牌', Section: CooperationBrands },
  { key: 'Phone', title: '联系方式', Section: Contacts },
];

/** All that is known of a supplier. */
export function SupplierArchiveDetail({ id }: { id: string }) {
  const supplier = useLoad(postSupplierIdDetail, id ? { id } : null);
  const detail: SectionProps['detail'] = supplier.data ?? {};
  // The first section waits or offers a retry for all of them.
  const isThere = supplier.data !== undefined;
  const tabs = [
    ...sections.map(({ key, title, Section }, index) => ({
      key,
      title,
      component:
        index === 0 ? (
          <Loaded load={supplier}>{(record) => <Section detail={record ?? {}} />}</Loaded>
        ) : (
          isThere && <Section detail={detail} />
        ),
    })),
    { key: 'Message', title: '留言', component: <LeaveMessage /> },
    { key: 'LogInfo', title: '日志', component: <LogInfo id={id} /> },
    {
      key: 'SysInfo',
      title: '系统信息',
      component: isThere && (
        <SystemInfo title="系统信息" infoList={changes} infoData={supplier.data} />
      ),
    },
  ];
  return (
    <KeyboardAvoidingView isStandardNavigator={false}>
      <StickTabsDetailPage
        mode="base"
        navHeader={detail.supplierName ?? ''}
        header={isThere && <SupplierHeader detail={detail} />}
        // Sections that are still loading keep their tabs. After a failure, those without content lose them.
        tabs={supplier.failure ? tabs.filter(({ component }) => component) : tabs}
      />
    </KeyboardAvoidingView>
  );
}
