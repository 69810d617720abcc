import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { getProductQcIdProductQcDetail } from '@/services/productordercenter/productQc';
import { useHasBeen } from '@/utils/useHasBeen';
import { useLoad } from '@/utils/useLoad';

import { isNoCheck } from '../routes';
import { EditorFrame } from './EditorFrame';
import { loadInspectors } from './inspectors';
import { QcEditor } from './QcEditor';

type Props = {
  /** The check that is changed, or copied into a new one. */
  id: string;
  isEdit: boolean;
};

/** Writes a quality check in four steps. */
export function FinishProductEdit({ id, isEdit }: Props) {
  const title = isEdit ? '成品质检单详情' : '新增成品质检单';
  const isEmpty = !isEdit && isNoCheck(id);
  const source = useLoad(getProductQcIdProductQcDetail, isEmpty ? null : { id });
  const inspectors = useLoad(loadInspectors, {});
  const editor = { title, isEdit, inspectors: inspectors.data ?? [] };
  // The form stays while its choices are asked for again.
  const isReady = useHasBeen(Boolean(source.data) && !inspectors.isLoading);
  if (isEmpty) return <QcEditor {...editor} />;
  if (source.data && isReady) return <QcEditor {...editor} source={source.data} />;
  return (
    <EditorFrame title={title}>
      <Loaded load={source.data ? { ...inspectors, data: undefined } : source}>
        {() => <Empty />}
      </Loaded>
    </EditorFrame>
  );
}
