import { Toast } from '@/components/Toast/Toast';
import {
  getProductionFollowUpId,
  postProductionFollowUpIdReportException,
} from '@/services/oms/productionFollowUp';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { ExceptionForm } from '../components/ExceptionForm';
import { returnToDetail, TAB } from './openDetail';
import { stepsOf } from './steps';

const exceptionTypes = ['延期申请', '自然灾害', '工厂罢工', '停产整顿', '其他'].map(
  (label, index) => ({ label, value: String(index + 1) }),
);
const answers = [
  { label: '是', value: 'yes' },
  { label: '否', value: 'no' },
];

/** Reports trouble with the making of a style. */
export function ReportException() {
  const { id = '' } = useRouteTexts<'id'>();
  const followUp = useLoad(getProductionFollowUpId, id ? { id } : null);
  const nodes = stepsOf(followUp.data).map((node) => ({
    label: node.productionNodeName,
    value: node.id,
  }));
  return (
    <ExceptionForm
      fields={[
        {
          name: 'type',
          title: '异常类型',
          componentType: 'select',
          options: exceptionTypes,
          missing: '请添加写异常类型',
        },
        {
          name: 'node',
          title: '异常节点',
          componentType: 'select',
          options: nodes,
          load: followUp,
        },
        {
          name: 'reason',
          title: '异常描述',
          componentType: 'textArea',
          placeholder: '请输入备注描述',
          missing: '请添加写原因描述',
        },
        { name: 'files', title: '上传附件', componentType: 'pictures' },
        {
          name: 'isPushed',
          title: '是否同步到客户',
          componentType: 'select',
          options: answers,
          missing: '是否同步到客户',
        },
      ]}
      onSave={async ({ type = '', node, reason = '', isPushed }, files) => {
        const exception = {
          exceptionType: type,
          exceptionReason: reason,
          isPushToScm: isPushed === 'yes',
          filePaths: files.map(({ url }) => url),
          productionFollowUpNodeId: node || undefined,
        };
        await postProductionFollowUpIdReportException({ id }, exception);
        Toast.success('保存成功');
        return () => returnToDetail({ id, tab: TAB.EXCEPTIONS });
      }}
    />
  );
}
