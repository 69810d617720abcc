import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useStore } from 'zustand';

import { createPersonalStore } from '@/store/personal';

import type { QcKind } from '../kind';
import type { QcValues } from './values';

/** The form of an open editor. Some of its parts are written on pages of their own. */
export type Draft = Pick<UseFormReturn<QcValues>, 'getValues' | 'setValue'> & { kind: QcKind };

/** The latest last: an editor may have been left open beneath another one. */
const drafts = createPersonalStore<Draft[]>(() => []);

/** Hands the form over to those pages for as long as its editor is open. */
export function useAsDraft(kind: QcKind, { getValues, setValue }: UseFormReturn<QcValues>): void {
  useEffect(() => {
    const draft = { kind, getValues, setValue };
    drafts.setState((open) => [...open, draft], true);
    return () => drafts.setState((open) => open.filter((one) => one !== draft), true);
  }, [kind, getValues, setValue]);
}

/** There is none after a reload of the page. */
export const useDraft = (kind: QcKind): Draft | undefined =>
  useStore(drafts, (open) => open.filter((draft) => draft.kind === kind).at(-1));
