import { shareOf } from './paymentValues';

test.each([
  { typed: undefined, share: '30.00' },
  { typed: 0, share: 0 },
  { typed: '', share: '' },
] as const)('$typed by hand in place of 30.00: $share', ({ typed, share }) => {
  expect(shareOf({ shares: ['30.00'], byHand: [typed] }, 0)).toBe(share);
});
