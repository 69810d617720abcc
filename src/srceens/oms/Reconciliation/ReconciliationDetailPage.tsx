import { Loaded } from '@/components/Empty/Loaded';
import { TabbedPage, type PageTab } from '@/components/Layout/TabbedPage';
import { getFinancialReconciliationFinancialReconciliation } from '@/services/oms/financialReconciliation';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { Invoices, InvoicingInformation } from './InvoicingInformation';
import { ReconciliationInformation } from './ReconciliationInformation';
import type { OnChanged } from './types';

/** One statement: what it says, and the invoices that were written for it. */
export function ReconciliationDetailPage() {
  const { id, activeTab } = useRouteTexts<'id' | 'activeTab'>();
  const load = useLoad(getFinancialReconciliationFinancialReconciliation, id ? { id } : null, {
    refreshOnReturn: true,
  });
  const onChanged: OnChanged = (change) => {
    load.correct(change);
    return load.reload();
  };
  const tabs: PageTab[] = [
    {
      key: 'reconciliationInformation',
      title: '对账信息',
      render: () => (
        <Loaded load={load}>
          {(statement) => <ReconciliationInformation data={statement} onChanged={onChanged} />}
        </Loaded>
      ),
    },
    {
      key: 'invoicingInformation',
      title: '开票信息',
      render: () => (
        <InvoicingInformation statementId={id}>
          <Loaded load={load}>
            {(statement) => (
              <Invoices statementId={id} invoices={statement?.invoices} onChanged={onChanged} />
            )}
          </Loaded>
        </InvoicingInformation>
      ),
    },
  ];
  return <TabbedPage title="对账明细" tabs={tabs} openTab={activeTab} />;
}
