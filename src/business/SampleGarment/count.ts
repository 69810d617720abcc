/** What a field for a number of pieces may hold: a whole number from 1 up. */
export const isCount = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) > 0;

export const countWarning = '数量必须是大于0的整数';
