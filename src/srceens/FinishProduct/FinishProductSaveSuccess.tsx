import { PaySuccess } from '@/components/SaveResult/PaySuccess';

import { detailAt, editorAt, isNoCheck, listAt } from './routes';

type Props = { id: string; isNew: boolean };

/** Shown after a save. If the platform hasn't returned the id of a new check, "查看详情" leads to the list. */
export function FinishProductSaveSuccess({ id, isNew }: Props) {
  return (
    <PaySuccess
      title={isNew ? '新增成品质检单' : '编辑成品质检单'}
      btnList={[
        { name: '查看详情', path: isNoCheck(id) ? listAt : detailAt(id) },
        { name: '返回列表', path: listAt },
        ...(isNew ? [{ name: '继续新增成品质检单', path: editorAt('add', '1') }] : []),
      ]}
      back={listAt}
    />
  );
}
