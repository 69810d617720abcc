import { omit, pick } from 'es-toolkit';
import type { ReactElement } from 'react';

import type { Option, PagedQuery, QueryCondition, QueryGroup } from '@/services/types';
import { fuzzyQuery } from '@/utils/searchParams';
import type { LoadState } from '@/utils/useLoad';

export type FilterValue = string | number | boolean;

type Field = {
  /** The record's field, and the name under which the chosen value is kept. */
  key: string;
  title: string;
  /** How the platform reads the field; "guid" unless given. */
  fieldType?: string;
  /** "in" unless given. */
  operator?: string;
  /** Sent as a field of the query itself, in place of a condition. */
  isBaseParams?: boolean;
};

type Choices = {
  data?: readonly Option<FilterValue>[];
  /** What brings the `data`, if the screen loads them itself. */
  load?: LoadState;
  /** The group of basic data whose entries are the options when there is no `data`. */
  baseDataKey?: string;
};

/** One value of several, from a drop-down. A leading option, "全部" unless named, clears the choice. */
export type SelectFilter = Field &
  Choices & {
    type: 'select';
    showBar: true;
    initialValue?: FilterValue;
    /** What the leading option stands for. */
    defaultValue?: FilterValue;
    defaultTitle?: string;
  };

export type MultipleFilter = Field &
  Choices & { type: 'multiple'; showBar?: boolean; initialValue?: FilterValue[] };

/** The value of a date range is [start, end], each "YYYY-MM-DD" or empty. */
export type DateRangeFilter = Field & { type: 'dateRange'; showBar?: false };

/**
 * Related persons, production exceptions and areas. They bring their own options, and report fields
 * of their own: `LengUserId`, `nodeExceptionName`, and the three office area codes.
 */
export type CompositeFilter = {
  type: 'staff' | 'abnormal' | 'area';
  title: string;
  showBar: true;
};

/** An element of the screen's own, which keeps its value itself. */
type CustomFilter = { type: 'custom'; showBar: true; component: ReactElement };

/** A filter of a list: a drop-down of the bar with `showBar`, else a part of "全部筛选". */
export type FilterDefinition =
  SelectFilter | MultipleFilter | DateRangeFilter | CompositeFilter | CustomFilter;

/** What is chosen, by field name, in the order in which the fields were first reported. */
export type FilterValues = Record<string, FilterValue | FilterValue[] | undefined>;

type ListQuestion = {
  filterData?: readonly FilterDefinition[];
  filterValues?: FilterValues;
  searchText?: string;
  /** The record's fields in which the text may stand. */
  searchFields?: readonly string[];
  /** Further fields of the query itself. */
  locationParams?: object;
};

/** The query for one page. It shares nothing with what it is made of: a screen may change it. */
export function buildQuery(
  {
    filterData = [],
    filterValues = {},
    searchText = '',
    searchFields,
    locationParams,
  }: ListQuestion,
  page: Pick<PagedQuery, 'pageIndex' | 'pageSize'>,
): PagedQuery {
  const baseKeys = filterData.flatMap((filter) =>
    'key' in filter && filter.isBaseParams ? filter.key : [],
  );
  return {
    ...pick(filterValues, baseKeys),
    ...locationParams,
    ...page,
    sorting: 'creationTime desc',
    searchType: 0,
    filterQuery: filterQuery(omit(filterValues, baseKeys), filterData),
    fuzzyQuery: fuzzyQuery(searchText, searchFields),
  };
}

const areaFields = ['officeProvinceCode', 'officeCityCode', 'officeAreaCode'];

/** One condition for each field that has a chosen value. */
export function filterQuery(
  values: FilterValues,
  filterData: readonly FilterDefinition[] = [],
): QueryGroup {
  const fields = filterData.filter((filter) => 'key' in filter);
  const conditions = Object.entries(values).map(([fieldName, value]): QueryCondition => {
    const field = fields.find(({ key }) => key === fieldName);
    return {
      fieldName,
      fieldType: areaFields.includes(fieldName) ? 'string' : (field?.fieldType ?? 'guid'),
      operator: field?.operator ?? 'in',
      type: 'select',
      value: [value].flat(),
    };
  });
  return { filters: [{ conditions: conditions.filter(({ value }) => value.some(isChosen)) }] };
}

/** 0 and false are choices like any other; "全部" is an empty text. */
const isChosen = (value: unknown) => value !== undefined && value !== null && value !== '';
