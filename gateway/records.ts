import { dayOf, now } from './data/sample';
import { refuse } from './platform';

/**
 * The record with this id, of those that the user may see. `found(ordersOf(data, user), params.id,
 * '采购单')` refuses any other with "采购单不存在".
 */
export const found = <Row extends { id: string }>(
  rows: readonly Row[],
  id: string | null | undefined,
  name = '单据',
): Row => rows.find((row) => row.id === id) ?? refuse(404, `${name}不存在`);

/** The number of a new record, above those of the same day: the second today has "CPZJ270115002". */
export function nextCode(records: readonly { code: string }[], prefix: string): string {
  const start = prefix + dayOf(now()).slice(2).replaceAll('-', '');
  const taken = records
    .filter(({ code }) => code.startsWith(start))
    .map(({ code }) => Number(code.slice(start.length)));
  return start + String(Math.max(0, ...taken) + 1).padStart(3, '0');
}

/**
 * Brings records into their next state, all of them or none: `moveOn([check], 'status', [1, 2], 3)`
 * refuses a check in any state but 1 and 2.
 */
export function moveOn<Field extends string, State>(
  records: readonly { [Key in Field]?: State }[],
  field: Field,
  from: readonly State[],
  to: State,
  refusal = '单据状态已变化，请刷新后重试',
): void {
  if (!records.every((record) => from.includes(record[field] as State))) refuse(400, refusal);
  for (const record of records) record[field] = to;
}
