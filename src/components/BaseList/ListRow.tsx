import { isEqual } from 'es-toolkit';
import { memo, type ComponentType } from 'react';

import { Pressable } from '@/components/Button/Pressable';
import { withoutTextSelection } from '@/components/theme';

import type { ListOperation } from './listOperations';

/** What the card of a row gets. */
export type RowProps<Row> = {
  listItem: Row;
  index: number;
  /** Several rows are being selected: the card shows its box. */
  useMultiple: boolean;
  isSelect: boolean;
  /** Selects the row, or takes it out of the selection. */
  changeCheckStatus: (row: Row) => void;
  /** Opens the sheet of what can be done with the row. */
  showOperations: (row: Row) => void;
  /** Does something with the row at once, for a button on the card. */
  runOperation: (operation: ListOperation<Row>, row: Row) => void;
  /** Gets the record as a button of the card has changed it. The list shows that at once, and loads anew. */
  onChanged: (row: Row) => Promise<void>;
};

type Props<Row> = RowProps<Row> & {
  card: ComponentType<RowProps<Row>>;
  /** The card holds more buttons than the one for its operations. */
  hasButtons?: boolean;
  onPress?: (row: Row) => void;
  onLongPress?: () => void;
};

function Row<Row>({ card: Card, hasButtons, onPress, onLongPress, ...row }: Props<Row>) {
  if (!onPress && !onLongPress) return <Card {...row} />;
  const { listItem, useMultiple: isSelecting } = row;
  return (
    <Pressable
      // Not a button: a card may hold buttons, which a browser doesn't allow inside a button.
      role={onPress && !isSelecting ? 'link' : undefined}
      // An iPhone's screen reader reads an accessible row as a whole, and can't reach the buttons in it.
      accessible={!isSelecting && !hasButtons}
      accessibilityActions={onLongPress && operations}
      onAccessibilityAction={() => row.showOperations(listItem)}
      onPress={() => !isSelecting && onPress?.(listItem)}
      onLongPress={() => !isSelecting && onLongPress?.()}
      style={onLongPress && withoutTextSelection}
    >
      <Card {...row} />
    </Pressable>
  );
}

const operations = [{ name: 'operations', label: '更多操作' }];

/** Compared by content: a list that is loaded anew brings the same records as new objects. */
export const ListRow = memo(Row, isEqual) as typeof Row;
