import { useState } from 'react';

type Options<Value> = {
  isSingle: boolean;
  /** What the form holds now; an empty list leaves the picks as they are. */
  checkKeys: readonly Value[];
  /** Names where the rows come from. Rows of another source are forgotten. */
  source: string;
};

/** The rows that are picked in a list, by their keys. */
export function usePicks<Row, Key extends keyof Row>(
  rows: Row[],
  keyName: Key,
  { isSingle, checkKeys, source }: Options<Row[Key]>,
) {
  const [keys, setKeys] = useState<readonly Row[Key][]>([]);
  /** The rows that were tapped. Another search may have taken them off the list. */
  const [picked, setPicked] = useState<Row[]>([]);

  const given = JSON.stringify(checkKeys);
  const [last, setLast] = useState({ given: '[]', source });
  if (given !== last.given || source !== last.source) {
    setLast({ given, source });
    if (given !== last.given && checkKeys.length > 0) setKeys(checkKeys);
    if (source !== last.source) setPicked([]);
  }

  const isChecked = (row: Row) => keys.includes(row[keyName]);
  const isListed = ({ [keyName]: key }: Row) => rows.some((row) => row[keyName] === key);
  return {
    isChecked,
    checkedRows: [...picked.filter((row) => !isListed(row)), ...rows].filter(isChecked),
    onCheckItem: (row: Row) => {
      const key = row[keyName];
      if (isSingle) {
        setKeys([key]);
        return;
      }
      setKeys((known) =>
        known.includes(key) ? known.filter((other) => other !== key) : [...known, key],
      );
      setPicked((known) => [...known.filter((other) => other[keyName] !== key), row]);
    },
  };
}
