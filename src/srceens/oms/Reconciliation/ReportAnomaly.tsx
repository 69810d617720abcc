import { router } from 'expo-router';

import { Toast } from '@/components/Toast/Toast';
import {
  getFinancialReconciliationFinancialReconciliation,
  postFinancialReconciliationReportAnAnomaly,
} from '@/services/oms/financialReconciliation';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { ExceptionForm } from '../components/ExceptionForm';
import { errorTypeList, RECONCILIATION } from './status';

const fields = [
  {
    name: 'exceptionType',
    title: '异常类型',
    componentType: 'select',
    options: errorTypeList,
    missing: '请添加写异常类型',
  },
  {
    name: 'exceptionReason',
    title: '异常描述',
    componentType: 'textArea',
    placeholder: '请输入备注描述',
    missing: '请添加写异常描述',
  },
  { name: 'files', title: '上传附件', componentType: 'pictures' },
] as const;

/** Says what is wrong with a statement instead of confirming it. */
export function ReportAnomaly() {
  const { id = '' } = useRouteTexts<'id'>();
  // Shared with the page beneath, which must not offer to confirm the statement any more.
  const { correct } = useLoad(
    getFinancialReconciliationFinancialReconciliation,
    id ? { id } : null,
  );
  // Leads back to the statement's page that is open already, instead of opening a second one above it.
  const close = () =>
    router.dismissTo({ pathname: '/oms/financialReconciliation/detail', params: { id } });
  return (
    <ExceptionForm
      fields={fields}
      onClose={close}
      onSave={async ({ exceptionType = '', exceptionReason = '' }, files) => {
        await postFinancialReconciliationReportAnAnomaly({
          orderId: id,
          orderModule: '3',
          operationContent: exceptionType,
          exceptionDescription: exceptionReason,
          ...(files.length > 0 && {
            filePaths: files.map(({ url }) => url),
            fileIds: files.map((file) => file.id),
          }),
        });
        correct((statement) => ({
          ...statement,
          financialReconciliationStatus: RECONCILIATION.DISPUTED,
        }));
        Toast.success('保存成功');
        return close;
      }}
    />
  );
}
