import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type {
  DateRangeFilter,
  FilterValue,
  FilterValues,
  MultipleFilter,
} from '@/components/BaseList/query';
import { PopUp } from '@/components/Sheet/PopUp';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { space } from '@/components/theme';

import { MultipleSearch } from './MultipleSearch';
import { SearchDateRange, type DateRange } from './SearchDateRange';

/** The filters that this sheet can show: those of a list that have no place on its bar. */
export type ExtraFilterDefinition = MultipleFilter | DateRangeFilter;

type Props = {
  open: boolean;
  /** Asks the owner to set `open` to false. */
  close: () => void;
  extraFilterData: readonly ExtraFilterDefinition[];
  /** Gets the values of all filters, also of those without a choice. */
  filterSearch: (values: FilterValues) => void;
};

/** "全部筛选". What was chosen stays for as long as this is mounted, open or not. */
export function ExtraFilter({ open, close, extraFilterData, filterSearch }: Props) {
  const [values, setValues] = useState(() => withoutChoices(extraFilterData));
  const [expanded, setExpanded] = useState<string[]>([]);
  const search = (chosen: FilterValues) => {
    setValues(chosen);
    filterSearch(chosen);
    close();
  };
  return (
    <PopUp title="全部筛选" visible={open} closeModal={close}>
      <Filters
        filters={extraFilterData}
        values={values}
        onChange={(changed) => setValues({ ...values, ...changed })}
        expanded={expanded}
        onExpand={(key) => setExpanded([...expanded, key])}
      />
      <SheetFooter
        cancelText="重置"
        onCancel={() => search(withoutChoices(extraFilterData))}
        confirmText="查询"
        confirmIcon="sousuo"
        onConfirm={() => search(values)}
      />
    </PopUp>
  );
}

type FiltersProps = {
  filters: readonly ExtraFilterDefinition[];
  values: FilterValues;
  onChange: (changed: FilterValues) => void;
  expanded: string[];
  onExpand: (key: string) => void;
};

function Filters({ filters, values, onChange, expanded, onExpand }: FiltersProps) {
  return (
    <ScrollView
      style={styles.filters}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {filters.map((filter) => {
        const { key, title } = filter;
        return filter.type === 'multiple' ? (
          <MultipleSearch
            key={key}
            filter={filter}
            value={values[key] as FilterValue[] | undefined}
            onChange={(value) => onChange({ [key]: value })}
            isExpanded={expanded.includes(key)}
            onExpand={() => onExpand(key)}
          />
        ) : (
          <SearchDateRange
            key={key}
            title={title}
            value={values[key] as DateRange | undefined}
            onChange={(value) => onChange({ [key]: value })}
          />
        );
      })}
    </ScrollView>
  );
}

const withoutChoices = (filters: readonly ExtraFilterDefinition[]): FilterValues =>
  Object.fromEntries(filters.map(({ key, type }) => [key, type === 'multiple' ? [] : undefined]));

const styles = StyleSheet.create({
  filters: { flexGrow: 0, flexShrink: 1 },
  content: { gap: space.m, paddingHorizontal: space.m, paddingVertical: space.s },
});
