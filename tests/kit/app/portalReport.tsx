import { Toast } from '@/components/Toast/Toast';
import { ExceptionForm } from '@/srceens/oms/components/ExceptionForm';
import { useRouterBack } from '@/srceens/oms/components/routerBack';

const fields = [
  {
    name: 'type',
    title: '异常类型',
    componentType: 'select',
    options: ['延期申请', '自然灾害', '其他'].map((label, index) => ({ label, value: `${index}` })),
    missing: '请添加写异常类型',
  },
  { name: 'reason', title: '异常描述', componentType: 'textArea', missing: '请添加写原因描述' },
  { name: 'files', title: '上传附件', componentType: 'pictures' },
] as const;

/** A form that tells its opener when it is done. */
export default function PortalReport() {
  const back = useRouterBack();
  return (
    <ExceptionForm
      fields={fields}
      onSave={async (texts, files) => {
        Toast.success(JSON.stringify({ ...texts, files: files.length }));
        back();
      }}
    />
  );
}
