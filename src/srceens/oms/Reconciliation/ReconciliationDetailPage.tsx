import { Loaded } from '@/components/Empty/Loaded';
import { TabbedPage, type PageTab } from '@/components/Layout/TabbedPage';
import { useRouteTexts } from '@/components/Search/useRouteTexts';
import { getFinancialReconciliationFinancialReconciliation } from '@/services/oms/financialReconciliation';
import { useLoad } from '@/utils/useLoad';

import { InvoicingInformation } from './InvoicingInformation';
import { ReconciliationInformation } from './ReconciliationInformation';

/** One statement: what it says, and the invoices that were written for it. */
export function ReconciliationDetailPage() {
  const { id, activeTab } = useRouteTexts<'id' | 'activeTab'>();
  const load = useLoad(getFinancialReconciliationFinancialReconciliation, id ? { id } : null, {
    refreshOnReturn: true,
  });
  const tabs: PageTab[] = [
    {
      key: 'reconciliationInformation',
      title: '对账信息',
      render: () => (
        <Loaded load={load}>
          {(statement) => <ReconciliationInformation data={statement} onReset={load.reload} />}
        </Loaded>
      ),
    },
    {
      key: 'invoicingInformation',
      title: '开票信息',
      render: () => (
        <Loaded load={load}>
          {(statement) => (
            <InvoicingInformation
              statementId={id}
              invoices={statement?.invoices}
              onReset={load.reload}
            />
          )}
        </Loaded>
      ),
    },
  ];
  return <TabbedPage title="对账明细" tabs={tabs} openTab={activeTab} />;
}
