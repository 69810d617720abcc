import { useImperativeHandle, useState, type Ref } from 'react';

import { ExtraFilter } from '@/components/Filter/ExtraFilter';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { useSubmit } from '@/utils/useSubmit';

import type { ListItem } from './PickRow';
import { SelectItem } from './SelectItem';
import { usePickList, type PickListOptions } from './usePickList';
import { usePicks } from './usePicks';

export type SelectItemHandle = {
  show: () => void;
  close: () => void;
  /** Nothing is picked any more. */
  forget: () => void;
};

type Props<Row, Params> = PickListOptions<Row, Params> & {
  ref?: Ref<SelectItemHandle>;
  /** "radio" picks one row, "checkbox" any number of them. */
  type?: 'radio' | 'checkbox';
  title?: string;
  placeholder?: string;
  listItem: ListItem<Row>;
  /** The field that tells the rows apart: "id" unless given. */
  keyName?: keyof Row;
  /** The keys that the form holds now. */
  checkKeys?: readonly string[];
  /** Gets what is picked, if anything. The sheet stays open until its owner closes it. */
  onConfirm?: (keys: string[], rows: Row[]) => unknown;
  /** Called when the user closes the list without confirming. */
  onCancel?: () => void;
  /** Draws the list where it stands on the page, without a sheet and its filters. */
  isHiddenModalCustom?: boolean;
};

/**
 * Picks records out of a list that the platform holds. Rows, search and picks stay for as long as this
 * is mounted, whether its sheet is open or not.
 */
export function SelectItemWrapper<Row extends object, Params extends object = object>({
  ref,
  type = 'radio',
  title,
  placeholder,
  listItem,
  keyName = 'id' as keyof Row,
  checkKeys = [],
  onConfirm,
  onCancel,
  isHiddenModalCustom = false,
  ...options
}: Props<Row, Params>) {
  const [isOpen, setOpen] = useState(false);
  const [isFiltering, setFiltering] = useState(false);
  const isMultiple = type !== 'radio';
  const keyOf = (row: Row) => String(row[keyName]);
  const list = usePickList({ ...options, keyOf: (row) => row[keyName] });
  const picks = usePicks({ ...list, keyOf, isMultiple, checkKeys });
  useImperativeHandle(ref, () => ({
    show: () => setOpen(true),
    close: () => setOpen(false),
    forget: picks.forget,
  }));

  const cancel = () => {
    setOpen(false);
    onCancel?.();
  };
  const confirm = useSubmit(async () =>
    onConfirm?.(picks.checkedRows.map(keyOf), picks.checkedRows),
  );
  const { extraFilterData } = options;
  const hasFilters = extraFilterData !== undefined && !isHiddenModalCustom;
  const content = (
    <SelectItem
      placeholder={placeholder}
      list={list}
      picks={picks}
      keyOf={keyOf}
      isMultiple={isMultiple}
      listItem={listItem}
      onFilterPress={hasFilters ? () => setFiltering(true) : undefined}
      onCancel={cancel}
      onConfirm={confirm}
    />
  );
  if (isHiddenModalCustom) return content;
  return (
    <>
      <FixedHeightPopUp title={title} visible={isOpen} closeModal={cancel}>
        {content}
      </FixedHeightPopUp>
      {hasFilters && (
        <ExtraFilter
          open={isFiltering}
          close={() => setFiltering(false)}
          extraFilterData={extraFilterData}
          filterSearch={list.setFilterValues}
        />
      )}
    </>
  );
}
