import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { EditorPage } from '@/components/Layout/EditorPage';
import { useLoad } from '@/utils/useLoad';

import type { QcKind } from '../kind';
import { QcForm } from './QcForm';

type Props = {
  kind: QcKind;
  type?: string;
  /** The check that is changed or copied. */
  id?: string;
  /** Of that check. */
  status?: string;
};

/** Writes a check on one page. To change or copy one, it has to be there first. */
export function OtherQcEdit({ kind, type, id, status }: Props) {
  const isNew = type !== 'edit' && type !== 'copy';
  const title = `${isNew ? '新增' : '编辑'}${kind.name}单`;
  const source = useLoad(kind.loadCheck, isNew || !id ? null : { id });
  if (isNew) return <QcForm kind={kind} title={title} />;
  if (source.data) {
    return (
      <QcForm
        kind={kind}
        title={title}
        source={source.data}
        isCopy={type === 'copy'}
        status={type === 'edit' && kind.keepsStatus ? status : undefined}
      />
    );
  }
  return (
    <EditorPage title={title} left={<BackIcon />}>
      <Loaded load={source}>{() => <Empty />}</Loaded>
    </EditorPage>
  );
}
