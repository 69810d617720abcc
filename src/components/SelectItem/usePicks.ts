import { xor } from 'es-toolkit';
import { useState } from 'react';

type Options<Row> = {
  rows: Row[];
  /** Names where the rows come from. Rows of another source are forgotten. */
  source: string;
  keyOf: (row: Row) => string;
  isMultiple: boolean;
  /** What the form holds now; an empty list leaves the picks as they are. */
  checkKeys: readonly string[];
};

export type Picks<Row> = ReturnType<typeof usePicks<Row>>;

/** The rows that are picked in a list, by their keys. */
export function usePicks<Row>({ rows, source, keyOf, isMultiple, checkKeys }: Options<Row>) {
  const [keys, setKeys] = useState(checkKeys);
  /** The rows that were tapped. Another search may have taken them off the list. */
  const [tapped, setTapped] = useState<Row[]>([]);

  const given = JSON.stringify(checkKeys);
  const [last, setLast] = useState({ given, source });
  if (given !== last.given || source !== last.source) {
    setLast({ given, source });
    if (given !== last.given && checkKeys.length > 0) setKeys(checkKeys);
    if (source !== last.source) setTapped([]);
  }

  const isChecked = (row: Row) => keys.includes(keyOf(row));
  const listed = new Set(rows.map(keyOf));
  return {
    isChecked,
    checkedRows: [...tapped.filter((row) => !listed.has(keyOf(row))), ...rows].filter(isChecked),
    onCheckItem: (row: Row) => {
      const key = keyOf(row);
      if (!isMultiple) {
        setKeys([key]);
        return;
      }
      setKeys((known) => xor(known, [key]));
      setTapped((known) => [...known.filter((other) => keyOf(other) !== key), row]);
    },
    forget: () => setKeys([]),
  };
}
