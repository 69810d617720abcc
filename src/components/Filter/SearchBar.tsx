import {
  Fragment,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type {
  CompositeFilter,
  DateRangeFilter,
  FilterDefinition,
  FilterValues,
  MultipleFilter,
  SelectFilter,
} from '@/components/BaseList/query';
import { color, space } from '@/components/theme';

import { AbnormalSelect } from './AbnormalSelect';
import { AreaSelect } from './AreaSelect';
import { chosenText, hasChoice } from './chosenText';
import { barHeight } from './DropDownPanel';
import { FilterButton } from './FilterButton';
import { useOptions } from './options';
import { SearchScrollBar } from './SearchScrollBar';
import { StaffSelect } from './StaffSelect';
import { UseDropDown } from './UseDropDown';

export type FilterBarHandle = {
  /** Closes the open drop-down. */
  hideStatus: () => void;
};

type Props = {
  ref?: Ref<FilterBarHandle>;
  data: readonly Exclude<FilterDefinition, DateRangeFilter>[];
  /** Gets all values once after the bar is first drawn, and after every change. */
  filterSearch: (values: FilterValues) => void;
  rightExtra?: ReactNode;
  filterBarStyle?: StyleProp<ViewStyle>;
};

/** One drop-down for each filter. At most one of them is open. */
export function SearchBar({ ref, data, filterSearch, rightExtra, filterBarStyle }: Props) {
  const [values, setValues] = useState(() => initialValues(data));
  const [labels, setLabels] = useState<Partial<Record<CompositeFilter['type'], string>>>({});
  const [openIndex, setOpenIndex] = useState<number | null>(null);

  const hideStatus = () => setOpenIndex(null);
  useImperativeHandle(ref, () => ({ hideStatus }));

  const reportFirst = useEffectEvent(() => filterSearch(values));
  useEffect(() => reportFirst(), []);

  const change = (changed: FilterValues) => {
    const next = { ...values, ...changed };
    setValues(next);
    filterSearch(next);
    hideStatus();
  };

  const buttons = data.map((filter, index) => {
    if (filter.type === 'custom') return <Fragment key={index}>{filter.component}</Fragment>;
    const isOpen = index === openIndex;
    const press = { isOpen, onPress: () => setOpenIndex(isOpen ? null : index) };
    if ('key' in filter) {
      return <OptionButton key={index} filter={filter} value={values[filter.key]} {...press} />;
    }
    const label = labels[filter.type];
    const isActive = !!label || (isOpen && filter.type === 'area');
    return <FilterButton key={index} text={label || filter.title} isActive={isActive} {...press} />;
  });

  const panels = data.map((filter, index) => {
    const isOpen = index === openIndex;
    if (filter.type === 'custom') return null;
    if ('key' in filter) {
      if (!isOpen) return null;
      return (
        <UseDropDown
          key={index}
          filter={filter}
          value={values[filter.key]}
          onChange={(value) => change({ [filter.key]: value })}
          onClose={hideStatus}
        />
      );
    }
    const Composite = composites[filter.type];
    return (
      <Composite
        key={index}
        isOpen={isOpen}
        onClose={hideStatus}
        onChange={change}
        setLabel={(label) => setLabels({ ...labels, [filter.type]: label })}
      />
    );
  });

  return (
    <>
      <SearchScrollBar rightExtra={rightExtra} style={[styles.bar, filterBarStyle]}>
        <View style={styles.strip}>{buttons}</View>
      </SearchScrollBar>
      {panels}
    </>
  );
}

const composites = { staff: StaffSelect, abnormal: AbnormalSelect, area: AreaSelect };

const initialValues = (filters: Props['data']): FilterValues =>
  Object.fromEntries(
    filters.flatMap((filter) => ('key' in filter ? [[filter.key, filter.initialValue]] : [])),
  );

type OptionButtonProps = {
  filter: SelectFilter | MultipleFilter;
  value: FilterValues[string];
  isOpen: boolean;
  onPress: () => void;
};

function OptionButton({ filter, value, ...press }: OptionButtonProps) {
  const options = useOptions(filter);
  return (
    <FilterButton
      text={chosenText(filter.title, value, options)}
      isActive={press.isOpen || hasChoice(value)}
      {...press}
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: barHeight, backgroundColor: color.white },
  strip: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.m },
});
