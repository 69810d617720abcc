import type { ColumnDefinition } from '@/components/Table/columns';

import { globalStore } from './globalStore';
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

/** The prices of a table don't stay on the phone of somebody who has signed out. */
function forgetTable({ token }: { token: string }): void {
  const nothing = acrossTableStore.getInitialState();
  if (!token && acrossTableStore.getState() !== nothing) acrossTableStore.setState(nothing, true);
}
forgetTable(globalStore.getState());
globalStore.subscribe(forgetTable);
