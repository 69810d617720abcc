import { useIsFocused } from 'expo-router';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, Vibration, View, type StyleProp, type ViewStyle } from 'react-native';

import { BaseFilter, type ListMode } from '@/components/Filter/BaseFilter';
import type { FilterBarHandle } from '@/components/Filter/SearchBar';
import { color } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import type { PagedQuery } from '@/services/types';
import { changesSoFar, tellStale, whileInFront } from '@/utils/changes';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { ListBody, type ListRender } from './ListBody';
import type { ListOperation, ListOperations } from './listOperations';
import type { RowProps } from './ListRow';
import { ListSearchHeader } from './ListSearchHeader';
import { MultipleBar } from './MultipleBar';
import { OperationSheet, type OperationSheetHandle } from './OperationSheet';
import type { Ask } from './paging';
import { buildQuery, type FilterDefinition, type FilterValues } from './query';
import { usePaging } from './usePaging';
import { useSelection } from './useSelection';

export type BaseListHandle<Row> = {
  /** Loads anew from the first page. Never rejects: the list shows a failure by itself. */
  refresh: () => Promise<void>;
  /** The rows loaded so far. */
  getData: () => Row[];
  /** No row is selected any more. */
  resetMultipleStatus: () => void;
  /** Does something with a row, as the buttons on its card do. */
  runOperation: RowProps<Row>['runOperation'];
};

type Props<Row> = {
  ref?: Ref<BaseListHandle<Row>>;
  /** The paged operation, or a function that brings query and reply into the form of one. */
  api: (query: PagedQuery) => ReturnType<Ask<Row>>;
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
  /**
   * The list loads anew whenever the user comes back to it, also from another app after more than a minute, and
   * when a change that was started before ends only then. False for rows that nobody can change in this app.
   */
  refreshOnReturn?: boolean;
  listPressFn?: (row: Row) => void;
  /** The cards hold buttons beside the one that opens their operations. */
  hasButtons?: boolean;
  /** What can be done with the rows. With it, a long press starts to select several. */
  operations?: ListOperations<Row>;
  handleAdd?: () => void;
  /** Told how far the list is scrolled. */
  getScroll?: (offset: number) => void;
  /** The cards are as high as half a screen or more: they are drawn one by one. */
  hasTallCards?: boolean;
  listStyle?: StyleProp<ViewStyle>;
  filterBarStyle?: StyleProp<ViewStyle>;
};

const tellFailure = (failure: unknown) => Toast(typeof failure === 'string' ? failure : '加载失败');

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
  refreshOnReturn = true,
  listPressFn,
  hasButtons,
  operations,
  handleAdd,
  getScroll,
  hasTallCards,
  listStyle,
  filterBarStyle,
}: Props<Row>) {
  const paging = usePaging<Row>({
    firstPageSize: 30,
    pageSize: 50,
    keyOf: (row) => row[rowKey],
  });
  const { searchValue = '' } = useRouteTexts<'searchValue'>();
  // Undefined until the filter bar has reported its initial values.
  const [filterValues, setFilterValues] = useState<FilterValues>();
  const keyOf = (row: Row) => String(row[rowKey]);
  const { selection, selectAll, selectNone, endSelection, toggle } = useSelection(
    paging.rows,
    keyOf,
  );

  const question = JSON.stringify([filterValues, searchValue, locationParams]);
  const asked = useRef<string>(null);
  const knownChanges = useRef(0);
  const loadPresent = async (tell: (failure: unknown) => void = tellStale) => {
    const keepRows = question === asked.current;
    asked.current = question;
    const changes = changesSoFar();
    // After a change nothing stays selected: it would be easy to do the same with the same rows again.
    if (!keepRows || changes !== knownChanges.current) endSelection();
    knownChanges.current = changes;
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
      // After a new question there are no rows, and the list shows the failure in their place.
      if (keepRows) tell(failure);
    }
  };

  const isReady = filterData.length === 0 || filterValues !== undefined;
  const isAway = !useIsFocused() && refreshOnReturn;
  // In a ref, so that what ends late asks with the filters of that moment, and so that the cards keep the same
  // functions and aren't drawn again.
  const load = useRef(loadPresent);
  useEffect(() => {
    load.current = loadPresent;
  });
  // A filter that is chosen again, as "全部" after "全部", loads the list anew too.
  useEffect(() => {
    if (isReady && !isAway) void load.current();
  }, [isReady, isAway, filterValues, question]);
  const isWatching = refreshOnReturn && isReady && !isAway;
  useEffect(() => (isWatching ? whileInFront(() => void load.current()) : undefined), [isWatching]);

  const sheet = useRef<OperationSheetHandle<Row>>(null);
  const showOperations = (row: Row) => sheet.current?.showRow(row);
  const runOperation = (operation: ListOperation<Row>, row: Row) =>
    sheet.current?.run(operation, [row]);

  useImperativeHandle(ref, () => ({
    refresh: () => load.current(),
    getData: () => paging.rows,
    resetMultipleStatus: endSelection,
    runOperation,
  }));

  const { correct } = paging;
  const showChange = (row: Row) => {
    correct(row);
    return load.current();
  };

  const modeList = Object.keys(listRender) as ListMode[];
  const [mode, setMode] = useState(modeList[0]);
  const filterBar = useRef<FilterBarHandle>(null);
  const changeMode = () => {
    filterBar.current?.hideStatus();
    setMode(modeList[(modeList.indexOf(mode) + 1) % modeList.length]);
  };

  const startSelection = () => {
    selectNone();
    Vibration.vibrate(500);
  };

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
            filterBarStyle={filterBarStyle}
            handFilterChange={(values) => {
              setFilterValues((before) => ({ ...before, ...values }));
              endSelection();
            }}
          />
        )}
        <ListBody
          paging={paging}
          mode={mode}
          listRender={listRender}
          keyOf={keyOf}
          selection={selection}
          changeCheckStatus={toggle}
          showOperations={showOperations}
          runOperation={runOperation}
          onChanged={showChange}
          hasButtons={hasButtons}
          onPress={listPressFn}
          onLongPress={operations && startSelection}
          onRefresh={() => load.current(tellFailure)}
          onAdd={handleAdd}
          onScroll={getScroll}
          hasTallCards={hasTallCards}
          listStyle={listStyle}
        />
      </View>
      {selection && operations && (
        <MultipleBar
          isAllSelected={selection.length === paging.rows.length}
          onSelectAll={selectAll}
          onSelectNone={selectNone}
          onCancel={endSelection}
          buttons={operations.buttons}
          onRun={(operation) => sheet.current?.run(operation, selection)}
          onMore={operations.forSelection && (() => sheet.current?.showSelection(selection))}
        />
      )}
      {operations && (
        <OperationSheet
          ref={sheet}
          title={title}
          operations={operations}
          listed={paging.rows}
          keyOf={keyOf}
          onDone={() => load.current()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  area: { flex: 1 },
});
