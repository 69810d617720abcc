import type { ComponentType } from 'react';

import { Empty } from '@/components/Empty/Empty';
import { EditorPage } from '@/components/Layout/EditorPage';

import type { QcKind } from '../kind';
import { useDraft, type Draft } from './drafts';

type Props = {
  kind: QcKind;
  title: string;
  /** Writes a part of the check. */
  part: ComponentType<{ title: string; draft: Draft }>;
};

/** A part of an open check, on a page of its own. */
export function DraftPart({ kind, title, part: Part }: Props) {
  const draft = useDraft(kind);
  if (draft) return <Part title={title} draft={draft} />;
  return (
    <EditorPage title={title}>
      <Empty />
    </EditorPage>
  );
}
