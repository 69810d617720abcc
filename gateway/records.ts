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
