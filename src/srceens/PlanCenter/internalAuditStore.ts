import { useStore } from 'zustand';

import type { InternalAuditProductRow } from '@/services/developecenter/internalAudit';
import { createPersonalStore } from '@/store/personal';

/** How the samples of a meeting are judged. */
export enum InternalAuditMethodEnum {
  /** By one to five stars. */
  SCORE = 1,
  /** Passed or rejected. */
  AUDIT = 2,
}

type InternalAuditState = {
  /** Of the meeting that was opened last, for addresses that don't say it. */
  internalAuditMethod: number;
  /** The samples that the user may review, as the pages of the reviews. */
  itemList: InternalAuditProductRow[];
};

export const internalAuditStore = createPersonalStore<InternalAuditState>(() => ({
  internalAuditMethod: InternalAuditMethodEnum.SCORE,
  itemList: [],
}));

/** The method of the meeting that a page belongs to, which its address tells. */
export function useAuditMethod(told: string | undefined): number {
  const last = useStore(internalAuditStore, ({ internalAuditMethod }) => internalAuditMethod);
  return Number(told || last);
}

/**
 * Chooses the samples that the review window shows, one on each page: those of the rows that may be reviewed, or
 * without `rows` the same as before. A sample that isn't among them is shown alone.
 */
export function takePages(
  sample: InternalAuditProductRow,
  rows = internalAuditStore.getState().itemList,
): void {
  const pages = rows.filter(({ isAllowComment }) => isAllowComment);
  const isAmong = pages.some(({ id }) => id === sample.id);
  internalAuditStore.setState({ itemList: isAmong ? pages : [sample] });
}

/** Marks a sample on the pages of the reviews. They keep it, even if the filter of the list now leaves it out. */
export function markReviewed(sampleId: string, currentIsAudit: boolean): void {
  internalAuditStore.setState(({ itemList }) => ({
    itemList: itemList.map((row) => (row.id === sampleId ? { ...row, currentIsAudit } : row)),
  }));
}
