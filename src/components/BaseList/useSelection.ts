import { xor } from 'es-toolkit';
import { useState } from 'react';

/** The rows that are being selected: always as the list shows them now, and only those that it shows. */
export function useSelection<Row>(rows: readonly Row[], keyOf: (row: Row) => string) {
  /** In the order of ticking; null while no rows are being selected. */
  const [keys, setKeys] = useState<string[] | null>(null);
  const listed = new Map(keys && rows.map((row) => [keyOf(row), row]));
  return {
    selection: keys && keys.flatMap((key) => listed.get(key) ?? []),
    selectAll: () => setKeys(rows.map(keyOf)),
    selectNone: () => setKeys([]),
    endSelection: () => setKeys(null),
    /** Selects a row, or takes it out of the selection. */
    toggle: (row: Row) => setKeys((selected) => selected && xor(selected, [keyOf(row)])),
  };
}
