import { countDownText } from './countDown';

const now = Date.parse('2027-01-01T00:00:00Z');

test.each([
  ['2027-01-02T03:05:10.400Z', '27:05:09'],
  ['2027-01-01T01:00:00Z', '0:59:59'],
  ['2027-01-01T00:00:02Z', '0:00:01'],
  ['2027-01-01T00:00:01.500Z', null],
  ['2026-12-31T23:59:59Z', null],
  [null, null],
])('until %s: %s', (until, expected) => {
  expect(countDownText(until, now)).toBe(expected);
});
