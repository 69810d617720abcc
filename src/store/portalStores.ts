import type { ColumnDefinition } from '@/components/Table/columns';

import { persist } from './persist';
import { createPersonalStore } from './personal';

/** The terms searched among the supplier's tasks. */
export const omsTaskSearchStore = createPersonalStore<{ list: string[] }>(() => ({ list: [] }));

export type AcrossTable = {
  title: string;
  columns: ColumnDefinition<Record<string, unknown>>[];
  list: Record<string, unknown>[];
};

/** The table that a data card hands to the landscape page. */
export const acrossTableStore = createPersonalStore<AcrossTable>(() => ({
  title: '',
  columns: [],
  list: [],
}));

persist('omsTaskSearchStore', omsTaskSearchStore);
persist('acrossTableStore', acrossTableStore);
