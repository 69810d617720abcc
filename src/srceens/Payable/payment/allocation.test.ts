import { allocate, amountFor, DISTRIBUTION_MODE, percentageFor, sumOf } from './allocation';

const { SEQUENCE, SELECTMANUALLY, PRORATE } = DISTRIBUTION_MODE;

test.each([
  { mode: SEQUENCE, amount: 120, unpaid: [100, 50], shares: [100, 20] },
  { mode: SEQUENCE, amount: 100, unpaid: [100, 50], shares: [100, 0] },
  { mode: SEQUENCE, amount: 200, unpaid: [100, null, 50], shares: [100, 0, 50] },
  { mode: SEQUENCE, amount: 0.3, unpaid: [0.1, 0.2, 5], shares: [0.1, 0.2, 0] },
  // A line may stand for goods that went back.
  { mode: SEQUENCE, amount: 60, unpaid: [100, -50, 50], shares: [60, -50, 10] },
  { mode: PRORATE, amount: 200, unpaid: [300, 100], shares: ['150.00', '50.00'] },
  { mode: PRORATE, amount: 100, unpaid: [1, 1, 1], shares: ['33.33', '33.33', '33.33'] },
  { mode: PRORATE, amount: 100, unpaid: [0, undefined], shares: ['0.00', '0.00'] },
  { mode: PRORATE, amount: 0, unpaid: [100], shares: undefined },
  { mode: SEQUENCE, amount: NaN, unpaid: [100], shares: undefined },
  { mode: SELECTMANUALLY, amount: 100, unpaid: [100], shares: undefined },
])('$amount over $unpaid in mode $mode: $shares', ({ mode, amount, unpaid, shares }) => {
  const lines = unpaid.map((unPaidAmount) => ({ unPaidAmount }));
  expect(allocate(mode, amount, lines)).toEqual(shares);
});

test('amounts add up to whole cents, typed or worked out', () => {
  expect(sumOf([0.1, '0.2', '', null, undefined, 'x'])).toBe(0.3);
});

test.each([
  { typed: '25', unpaid: 2000, amount: '500.00', percentage: '1.25' },
  { typed: '12.', unpaid: 200, amount: '24.00', percentage: '6.00' },
  { typed: '', unpaid: 2000, amount: 0, percentage: 0 },
  { typed: '25', unpaid: 0, amount: 0, percentage: 0 },
])('$typed of $unpaid', ({ typed, unpaid, amount, percentage }) => {
  expect(amountFor(typed, unpaid)).toBe(amount);
  expect(percentageFor(typed, unpaid)).toBe(percentage);
});
