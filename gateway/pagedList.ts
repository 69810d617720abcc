import type { PagedQuery, PagedResult, QueryCondition, QueryGroup } from '@/services/types';

import { refuse } from './platform';

/**
 * Whether a row answers a value that the query gives for a field: for fields of the query that the
 * rows don't have, or have in another form.
 */
type Rules<Row> = { [field: string]: (row: Row, value: unknown) => boolean };

type Query = Partial<PagedQuery>;

/**
 * The page of `rows` that a list's query asks for. Conditions test the rows' fields; a field of its
 * own beside the conditions ("status") counts only if `rules` say what it means.
 */
export function pagedList<Row extends object>(
  rows: readonly Row[],
  query: Query,
  rules: Rules<Row> = {},
): PagedResult<Row> & { items: Row[] } {
  const { pageIndex = 1, pageSize = 20, sorting = '' } = query;
  const tests = [
    ...Object.entries(rules)
      .filter(([field]) => isGiven(query[field]))
      .map(
        ([field, rule]) =>
          (row: Row) =>
            listed(query[field]).some((value) => rule(row, value)),
      ),
    ...[query.filterQuery, query.fuzzyQuery, query.tableQuery, query.globalQuery]
      .flatMap(conditionsOf)
      .map((alternatives) => alternatives.map((condition) => testFor(condition, rows, rules)))
      .map((alternatives) => (row: Row) => alternatives.some((test) => test(row))),
  ];
  const matching = sorted(
    rows.filter((row) => tests.every((test) => test(row))),
    sorting,
  );
  const end = pageIndex * pageSize;
  return {
    items: matching.slice(end - pageSize, end),
    hasNextPage: end < matching.length,
    totalCount: matching.length,
  };
}

const listed = (value: unknown) => (Array.isArray(value) ? value : [value]);

/** An untouched filter sends nothing, an empty text or an empty record. 0 and false are choices. */
function isGiven(value: unknown): boolean {
  if (Array.isArray(value)) return value.some(isGiven);
  if (typeof value === 'object' && value !== null) return Object.keys(value).length > 0;
  return value !== undefined && value !== null && value !== '';
}

/** Each entry of the result must hold; of the conditions in one entry, one is enough. */
function conditionsOf(group: QueryGroup | undefined): QueryCondition[][] {
  return (group?.filters ?? []).flatMap(({ conditions = [] }) => {
    const given = conditions.filter(({ value }) => isGiven(value));
    const either = given.filter(({ relation }) => relation === 'or');
    const each = given.filter(({ relation }) => relation !== 'or').map((condition) => [condition]);
    return either.length > 0 ? [...each, either] : each;
  });
}

function testFor<Row extends object>(
  { fieldName, fieldType, operator, value }: QueryCondition,
  rows: readonly Row[],
  rules: Rules<Row>,
): (row: Row) => boolean {
  const rule = rules[fieldName];
  if (rule) return (row) => value.filter(isGiven).some((wanted) => rule(row, wanted));

  const field = fieldOf(rows, fieldName);
  // An empty list would look like an answer, so the missing field is reported.
  if (!field && rows.length > 0) refuse(400, `样例数据没有字段 ${fieldName}`);
  const matches = matcher(operator, fieldType, value);
  return (row) => listed(row[field as keyof Row]).some((held) => isGiven(held) && matches(held));
}

/** The platform doesn't mind the case of a field's name. */
function fieldOf(rows: readonly object[], name: string): string | undefined {
  if (rows.some((row) => name in row)) return name;
  return Object.keys(rows[0] ?? {}).find((field) => field.toLowerCase() === name.toLowerCase());
}

function matcher(
  operator: string,
  fieldType: string,
  value: unknown[],
): (held: unknown) => boolean {
  const wanted = value.filter(isGiven);
  if (operator === 'contains') {
    const texts = wanted.map((text) => String(text).toLowerCase());
    return (held) => texts.some((text) => String(held).toLowerCase().includes(text));
  }
  if (operator === 'in' || operator === 'equal') {
    const read = readerFor(fieldType);
    const values = new Set(wanted.map(read));
    return (held) => values.has(read(held));
  }
  if (operator === 'between') {
    const read = fieldType === 'integer' ? Number : timeOf;
    const [from, to] = value;
    const least = isGiven(from) ? read(from) : -Infinity;
    const most = isGiven(to) ? endOf(read(to)) : Infinity;
    return (held) => read(held) >= least && read(held) <= most;
  }
  return refuse(400, `样例平台不支持操作符 ${operator}`);
}

function readerFor(fieldType: string): (value: unknown) => string | number {
  if (fieldType === 'integer') return Number;
  return fieldType === 'datetime' ? timeOf : (value) => String(value).toLowerCase();
}

const day = 24 * 60 * 60 * 1000;
const shanghai = 8 * 60 * 60 * 1000;

/** A bare date is its first moment in Shanghai. */
function timeOf(value: unknown): number {
  const text = String(value);
  return Date.parse(/^\d{4}-\d{2}-\d{2}$/.test(text) ? `${text}T00:00:00+08:00` : text);
}

/** A range of dates includes its last day, which arrives as that day's first moment. */
function endOf(end: number): number {
  return end > day && (end + shanghai) % day === 0 ? end + day - 1 : end;
}

/** "creationTime desc", or several of these with commas. Rows without the field go last. */
function sorted<Row extends object>(rows: Row[], sorting: string): Row[] {
  const orders = sorting
    .split(',')
    .map((clause) => clause.trim().split(/\s+/))
    .map(([name, direction]) => ({
      field: fieldOf(rows, name) as keyof Row | undefined,
      sign: direction?.toLowerCase() === 'desc' ? -1 : 1,
    }));
  return rows.sort((a, b) => {
    for (const { field, sign } of orders) {
      if (!field || a[field] === b[field]) continue;
      if (!isGiven(a[field]) || !isGiven(b[field])) return isGiven(a[field]) ? -1 : 1;
      return a[field] < b[field] ? -sign : sign;
    }
    return 0;
  });
}
