import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { getFinancialReconciliationInvoice } from '@/services/oms/financialReconciliation';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { InvoiceDetails } from './InvoiceDetails';

/** Writes down an invoice for a statement, or changes one. */
export function InvoiceEditPage() {
  const { type, billId = '', detailId = '' } = useRouteTexts<'type' | 'billId' | 'detailId'>();
  const isEdit = type === 'edit';
  const stored = useLoad(
    getFinancialReconciliationInvoice,
    isEdit ? { id: detailId, srcOrderIds: billId } : null,
  );
  if (!isEdit) return <InvoiceDetails billId={billId} before={null} />;
  // Nothing can be typed, and so nothing saved, before the stored invoice is there.
  if (stored.data)
    return <InvoiceDetails billId={billId} before={{ ...stored.data, id: detailId }} />;
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="对账明细" scroll={false}>
      <Loaded load={stored}>{() => <Empty />}</Loaded>
    </Layout>
  );
}
