/** Something that can be done with a row of a list, or with several at once. */
export type ListOperation<Row, Reply = unknown> = {
  label: string;
  /**
   * What each of the rows has to fulfil, like the callback of `every`, and the warning when one doesn't.
   * Nothing is done after a warning.
   */
  checks?: readonly [rule: (row: Row, index: number, rows: Row[]) => unknown, warning: string][];
  /** The warning when no row is selected. */
  emptyText?: string;
} & (
  | {
      /** Asks the platform. Then a toast says so, the list loads anew and the selection ends. */
      call: (ids: string[], rows: Row[]) => Promise<unknown>;
      /** What the toast says in place of the label with "成功". */
      done?(reply: Reply): string;
      /** The sheet waits for the reply, and stays after a failure. */
      keepsSheet?: boolean;
    }
  | {
      /** Leads to another screen or sheet. */
      open: (rows: Row[]) => void;
    }
);

/** What can be done with the rows of a list, and where it is offered. */
export type ListOperations<Row> = {
  /** What the sheet is called for one row. For several it has the title of the list. */
  nameOf: (row: Row) => string | null | undefined;
  /** The sheet of a card, by the state of its row. */
  forRow: (row: Row) => readonly ListOperation<Row>[];
  /** The sheet of the selected rows, of which there is at least one. Without it they have none. */
  forSelection?: (rows: Row[]) => readonly ListOperation<Row>[];
  /** The buttons below the list while rows are being selected. The last one is filled. */
  buttons: readonly ListOperation<Row>[];
};

/** The warning that keeps an operation from being done with these rows, if there is one. */
export function findWarning<Row>(
  { checks = [], emptyText = '请选择一条数据' }: ListOperation<Row>,
  rows: Row[],
): string | undefined {
  if (rows.length === 0) return emptyText;
  return checks.find(([rule]) => !rows.every(rule))?.[1];
}
