import { PaySuccess } from '@/components/SaveResult/PaySuccess';

import { detailAt, editorAt, isNoCheck, listAt } from './routes';

type Props = { id: string; isNew: boolean };

/** After a save. The platform may have kept the id of a new check to itself: it stands in the list then. */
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
