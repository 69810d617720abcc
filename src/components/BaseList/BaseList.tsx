import { useIsFocused } from 'expo-router';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, Vibration, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseFilter, type ListMode } from '@/components/Filter/BaseFilter';
import type { FilterBarHandle } from '@/components/Filter/SearchBar';
import { useRouteTexts } from '@/components/Search/useRouteTexts';
import { color } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import type { PagedQuery, PagedResult } from '@/services/types';
import type { NoData } from '@/utils/request';

import { ListBody, type ListRender } from './ListBody';
import { ListSearchHeader } from './ListSearchHeader';
import { MultipleBar } from './MultipleBar';
import { buildQuery, type FilterDefinition, type FilterValues } from './query';
import { usePaging } from './usePaging';

export type BaseListHandle<Row> = {
  /** Loads anew from the first page. A failure is told here and doesn't reject. */
  refresh: () => Promise<void>;
  /** The rows loaded so far. */
  getData: () => Row[];
  getMultipleSelectItems: () => Row[];
  resetMultipleStatus: () => void;
};

type Props<Row> = {
  ref?: Ref<BaseListHandle<Row>>;
  /** The paged operation, or a function that brings query and reply into the form of one. */
  api: (query: PagedQuery) => Promise<PagedResult<Row> | NoData>;
  /** What a row looks like. With several entries the user can switch between them. */
  listRender: ListRender<Row>;
  /** The field that tells the rows apart: "id" unless given. */
  rowKey?: keyof Row;
  /** Without it the screen draws its own header, and there is no search. */
  title?: string;
  placeholder?: string;
  /** The fields in which the searched text may stand. */
  searchFields?: readonly string[];
  filterData?: readonly FilterDefinition[];
  /**
   * Further fields of every query, such as a range of days that the screen has asked for. When they
   * change, the list loads anew by itself.
   */
  locationParams?: object;
  /** Loads the list anew whenever the user comes back to it. */
  refreshOnReturn?: boolean;
  listPressFn?: (row: Row) => void;
  /** What can be done with several rows at once. With it, a long press starts to select them. */
  multipleFooterComponent?: () => ReactNode;
  handleAdd?: () => void;
  /** Told how far the list is scrolled. */
  getScroll?: (offset: number) => void;
  listStyle?: StyleProp<ViewStyle>;
};

/** A screen with a paged list: search, filters, the rows, and the selection of several. */
export function BaseList<Row extends object>({
  ref,
  api,
  listRender,
  rowKey = 'id' as keyof Row,
  title,
  placeholder,
  searchFields,
  filterData = [],
  locationParams,
  refreshOnReturn = false,
  listPressFn,
  multipleFooterComponent,
  handleAdd,
  getScroll,
  listStyle,
}: Props<Row>) {
  const paging = usePaging<Row>({ firstPageSize: 30, pageSize: 50 });
  const { searchValue = '' } = useRouteTexts<'searchValue'>();
  // Undefined until the bar has said what it starts with.
  const [filterValues, setFilterValues] = useState<FilterValues>();
  const [selection, setSelection] = useState<Row[] | null>(null);
  const keyOf = (row: Row) => String(row[rowKey]);

  const question = JSON.stringify([filterValues, searchValue, locationParams]);
  const asked = useRef<string>(null);
  const load = async () => {
    const keepRows = question === asked.current;
    asked.current = question;
    const parts = {
      filterData,
      filterValues,
      searchFields,
      searchText: searchValue,
      locationParams,
    };
    try {
      await paging.load((page) => api(buildQuery(parts, page)), { keepRows });
    } catch (failure) {
      // Without rows the list itself says it.
      if (keepRows) Toast(typeof failure === 'string' ? failure : '加载失败');
    }
  };

  const isReady = filterData.length === 0 || filterValues !== undefined;
  const isAway = !useIsFocused() && refreshOnReturn;
  const ask = useEffectEvent(load);
  // A filter that is chosen again, as "全部" after "全部", loads the list anew too.
  useEffect(() => {
    if (isReady && !isAway) void ask();
  }, [isReady, isAway, filterValues, question]);

  useImperativeHandle(ref, () => ({
    refresh: load,
    getData: () => paging.rows,
    getMultipleSelectItems: () => selection ?? [],
    resetMultipleStatus: () => setSelection(null),
  }));

  const modeList = Object.keys(listRender) as ListMode[];
  const [mode, setMode] = useState(modeList[0]);
  const filterBar = useRef<FilterBarHandle>(null);
  const changeMode = () => {
    filterBar.current?.hideStatus();
    setMode(modeList[(modeList.indexOf(mode) + 1) % modeList.length]);
  };

  const startSelection = () => {
    setSelection([]);
    Vibration.vibrate(500);
  };
  const changeCheckStatus = (row: Row) =>
    setSelection((selected) => {
      const others = (selected ?? []).filter((one) => keyOf(one) !== keyOf(row));
      return others.length === selected?.length ? [...others, row] : others;
    });

  return (
    <View style={styles.page}>
      {title !== undefined && <ListSearchHeader title={title} placeholder={placeholder} />}
      <View style={styles.area}>
        {filterData.length > 0 && (
          <BaseFilter
            ref={filterBar}
            filterData={filterData}
            value={filterValues}
            modeList={modeList}
            mode={mode}
            handleChangeMode={changeMode}
            handFilterChange={(values) => {
              setFilterValues((before) => ({ ...before, ...values }));
              setSelection(null);
            }}
          />
        )}
        <ListBody
          paging={paging}
          mode={mode}
          listRender={listRender}
          keyOf={keyOf}
          selection={selection}
          changeCheckStatus={changeCheckStatus}
          onPress={listPressFn}
          onLongPress={multipleFooterComponent && startSelection}
          onRefresh={load}
          onAdd={handleAdd}
          onScroll={getScroll}
          listStyle={listStyle}
        />
      </View>
      {selection && multipleFooterComponent && (
        <MultipleBar
          isAllSelected={selection.length === paging.rows.length}
          onSelectAll={() => setSelection(paging.rows)}
          onSelectNone={() => setSelection([])}
          onCancel={() => setSelection(null)}
        >
          {multipleFooterComponent()}
        </MultipleBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  area: { flex: 1 },
});
