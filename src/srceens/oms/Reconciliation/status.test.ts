import { getStatusList } from './status';

test.each([
  [1, 3, [1]],
  [2, 1, [3, 4]],
  [2, 2, [3, 7]],
  [2, 3, [5]],
  [2, null, []],
  [3, 3, [2]],
  [4, 1, [6]],
  ['1', 1, []],
  [2, '1', []],
  [undefined, undefined, []],
])('reconciliation %p with payment %p is shown as %p', (reconciliation, payment, shown) => {
  expect(getStatusList(reconciliation, payment)).toEqual(shown);
});
