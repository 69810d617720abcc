import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { Toast } from '@/components/Toast/Toast';
import { sideBySide, useSubmit } from '@/utils/useSubmit';

import { findWarning, type ListOperation, type ListOperations } from './listOperations';
import { OperationModal, type OperationModalHandle } from './OperationModal';

export type OperationSheetHandle<Row> = {
  /** Offers what can be done with the row of a card. */
  showRow: (row: Row) => void;
  showSelection: (rows: Row[]) => void;
  /** Starts an operation without showing the sheet. */
  run: (operation: ListOperation<Row>, rows: Row[]) => void;
};

type Props<Row> = {
  ref: Ref<OperationSheetHandle<Row>>;
  title?: string;
  operations: ListOperations<Row>;
  /** The rows of the list, as they are now. */
  listed: readonly Row[];
  keyOf: (row: Row) => string;
  /** Loads the list anew after a change. Until then the changed rows look as before, and take no new operation. */
  onDone: () => Promise<void>;
};

/** Runs the operations of a list, whether they are chosen in its sheet or started by a button. */
export function OperationSheet<Row>({ ref, title, operations, listed, keyOf, onDone }: Props<Row>) {
  const sheet = useRef<OperationModalHandle>(null);
  const [offer, setOffer] = useState<Offer<Row>>({ rows: [], entries: [] });
  const busyRows = useRef(new Set<string>());

  const call = useSubmit(({ label, keepsSheet, call: ask, done }: Calling<Row>, rows: Row[]) => {
    const ids = rows.map(keyOf);
    return whileFree(busyRows.current, ids, async () => {
      if (!keepsSheet) sheet.current?.hidden();
      const reply = await ask(ids, rows);
      sheet.current?.hidden();
      Toast.success(done ? done(reply) : `${label}成功`);
      await onDone();
    });
  }, sideBySide);

  const run = (operation: ListOperation<Row>, rows: Row[]) => {
    const warning = findWarning(operation, rows);
    if (warning) {
      Toast.warn(warning);
    } else if ('call' in operation) {
      void call(operation, rows);
    } else {
      sheet.current?.hidden();
      operation.open(rows);
    }
  };

  const show = (rows: Row[], entries: Offer<Row>['entries'] = []) => {
    setOffer({ rows, entries });
    if (entries.length > 0) sheet.current?.open();
    else Toast.warn('暂无可选操作');
  };

  useImperativeHandle(ref, () => ({
    showRow: (row) => show([row], operations.forRow(row)),
    showSelection: (rows) => {
      if (rows.length > 0) show(rows, operations.forSelection?.(rows));
      else Toast.warn('请选择一条数据');
    },
    run,
  }));

  const { rows, entries } = offer;
  /** The list may have loaded anew behind the open sheet. */
  const findLatest = () => {
    const latest = new Map(listed.map((row) => [keyOf(row), row]));
    return rows.map((row) => latest.get(keyOf(row)) ?? row);
  };
  return (
    <OperationModal
      ref={sheet}
      title={(rows.length === 1 && operations.nameOf(rows[0])) || title}
      btnList={entries.map((operation) => ({ label: operation.label, value: operation }))}
      onChange={(operation) => run(operation, findLatest())}
    />
  );
}

type Offer<Row> = { rows: Row[]; entries: readonly ListOperation<Row>[] };
type Calling<Row> = Extract<ListOperation<Row>, { call: unknown }>;

/** Each row takes one operation at a time. Meanwhile others can start with other rows. */
async function whileFree(busyRows: Set<string>, ids: string[], act: () => Promise<void>) {
  if (ids.some((id) => busyRows.has(id))) return;
  ids.forEach((id) => busyRows.add(id));
  try {
    await act();
  } finally {
    ids.forEach((id) => busyRows.delete(id));
  }
}
