import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { KeyboardAvoidingView } from '@/components/Layout/KeyboardAvoidingView';
import { Layout } from '@/components/Layout/Layout';
import { LeaveMessage } from '@/components/LeaveMessage/LeaveMessage';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import { LogInfo } from '@/components/Timeline/LogInfo';
import { getPayableBillIdPayableBillDetail } from '@/services/financecenter/payableBill';
import { useLoad } from '@/utils/useLoad';

import { BillHead } from './BillHead';
import { PayableActions } from './PayableActions';
import { PayableBasicInfo } from './PayableBasicInfo';
import { PayableSystemInfo } from './PayableSystemInfo';
import { ReconciliationDetails } from './ReconciliationDetails';

type Props = {
  id: string;
  /** Opened from an application for the bill's payment, which lies beneath. */
  isBeingPaid: boolean;
};

/** One bill, and what finance does with it. */
export function PayableDetail({ id, isBeingPaid }: Props) {
  const load = useLoad(getPayableBillIdPayableBillDetail, id ? { id } : null, {
    refreshOnReturn: true,
  });
  const bill = load.data;
  if (!bill) {
    return (
      <Layout leftExtra={<BackIcon />} centerExtra="应付对账" scroll={false}>
        <Loaded load={load}>{() => <Empty />}</Loaded>
      </Layout>
    );
  }
  return (
    <KeyboardAvoidingView isStandardNavigator={false}>
      <StickTabsDetailPage
        mode="base"
        navHeader={bill.billNum}
        header={<BillHead bill={bill} />}
        tabs={[
          { key: 'BasicInfo', title: '基本信息', component: <PayableBasicInfo bill={bill} /> },
          {
            key: 'ReconciliationDetails',
            title: '对账明细',
            component: <ReconciliationDetails billNum={bill.billNum} />,
          },
          { key: 'Message', title: '留言', component: <LeaveMessage /> },
          {
            key: 'LogInfo',
            title: '日志',
            // The log is asked for anew after each action.
            component: <LogInfo key={bill.lastModificationTime} id={id} />,
          },
          { key: 'SysInfo', title: '系统信息', component: <PayableSystemInfo bill={bill} /> },
        ]}
      />
      <PayableActions bill={bill} isBeingPaid={isBeingPaid} onDone={load.reload} />
    </KeyboardAvoidingView>
  );
}
