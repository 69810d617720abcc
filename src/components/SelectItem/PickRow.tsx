import { memo, type ReactNode } from 'react';

import { Pressable } from '@/components/Button/Pressable';

/** Draws a row. A tap on it picks it; `onCheckItem` is for the controls in it. */
export type ListItem<Row> = (
  row: Row,
  isChecked: boolean,
  onCheckItem: (row: Row) => void,
) => ReactNode;

type Props<Row> = {
  row: Row;
  isChecked: boolean;
  /** Whether several rows can be picked, and not only one. */
  isMultiple: boolean;
  listItem: ListItem<Row>;
  onCheckItem: (row: Row) => void;
};

function Pick<Row>({ row, isChecked, isMultiple, listItem, onCheckItem }: Props<Row>) {
  return (
    <Pressable
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      onPress={() => onCheckItem(row)}
    >
      {listItem(row, isChecked, onCheckItem)}
    </Pressable>
  );
}

/** Of a long list, only the rows are drawn again that a tap has changed. */
export const PickRow = memo(Pick) as typeof Pick;
