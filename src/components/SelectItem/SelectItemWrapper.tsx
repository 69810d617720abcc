import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';

import { ExtraFilter } from '@/components/Filter/ExtraFilter';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { useSubmit } from '@/utils/useSubmit';

import { SelectItem } from './SelectItem';
import { usePickList, type PickListOptions } from './usePickList';
import { usePicks } from './usePicks';

export type SelectItemHandle = { show: () => void; close: () => void };

type Props<Row, Key extends keyof Row, Params> = PickListOptions<Row, Params> & {
  ref?: Ref<SelectItemHandle>;
  /** "radio" picks one row, "checkbox" any number of them. */
  type?: 'radio' | 'checkbox';
  title?: string;
  placeholder?: string;
  /** Draws a row. A tap on it picks it; `onCheckItem` is for the controls in it. */
  listItem: (row: Row, isChecked: boolean, onCheckItem: (row: Row) => void) => ReactNode;
  /** The field that tells the rows apart. */
  keyName?: Key;
  /** The keys that the form holds now. */
  checkKeys?: readonly Row[Key][];
  /** Gets what is picked, if anything. The sheet stays open until its owner closes it. */
  onConfirm?: (keys: Row[Key][], rows: Row[]) => unknown;
  /** The list is left without an answer. */
  onCancel?: () => void;
  /** Draws the list where it stands on the page, without a sheet and its filters. */
  isHiddenModalCustom?: boolean;
};

/**
 * Picks records out of a list that the platform holds. Rows, search and picks stay for as long as this
 * is mounted, whether its sheet is open or not.
 */
export function SelectItemWrapper<
  Row extends object,
  Key extends keyof Row = Extract<'id', keyof Row>,
  Params extends object = object,
>({
  ref,
  type = 'radio',
  title,
  placeholder,
  listItem,
  keyName = 'id' as Key,
  checkKeys = [],
  onConfirm,
  onCancel,
  isHiddenModalCustom = false,
  ...options
}: Props<Row, Key, Params>) {
  const [isOpen, setOpen] = useState(false);
  const [isFiltering, setFiltering] = useState(false);
  useImperativeHandle(ref, () => ({
    show: () => setOpen(true),
    close: () => setOpen(false),
  }));

  const { rows, status, loadMore, source, text, setText, isFiltered, setFilterValues } =
    usePickList(options);
  const isSingle = type === 'radio';
  const { isChecked, checkedRows, onCheckItem } = usePicks(rows, keyName, {
    isSingle,
    checkKeys,
    source,
  });

  const cancel = () => {
    setOpen(false);
    onCancel?.();
  };
  const confirm = useSubmit(async () =>
    onConfirm?.(
      checkedRows.map((row) => row[keyName]),
      checkedRows,
    ),
  );
  const { extraFilterData } = options;
  const hasFilters = extraFilterData !== undefined && !isHiddenModalCustom;
  const list = (
    <SelectItem
      placeholder={placeholder}
      text={text}
      onSearchChange={setText}
      onFilterPress={hasFilters ? () => setFiltering(true) : undefined}
      isFiltered={isFiltered}
      rows={rows}
      keyOf={(row) => String(row[keyName])}
      isLoading={status === 'loading'}
      isChecked={isChecked}
      isSingle={isSingle}
      listItem={listItem}
      onCheckItem={onCheckItem}
      loadMore={loadMore}
      onCancel={cancel}
      onConfirm={confirm}
    />
  );
  if (isHiddenModalCustom) return list;
  return (
    <>
      <FixedHeightPopUp title={title} visible={isOpen} closeModal={cancel}>
        {list}
      </FixedHeightPopUp>
      {hasFilters && (
        <ExtraFilter
          open={isFiltering}
          close={() => setFiltering(false)}
          extraFilterData={extraFilterData}
          filterSearch={setFilterValues}
        />
      )}
    </>
  );
}
