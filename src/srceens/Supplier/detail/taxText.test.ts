import { taxText } from './taxText';

test.each([
  { taxRateName: '增值税', taxRateValue: 0.13, expected: '增值税(13%)' },
  { taxRateName: '增值税', taxRateValue: '0.07', expected: '增值税(7%)' },
  { taxRateValue: 0.065, expected: '-(6.5%)' },
  { taxRateName: '免税', taxRateValue: '0', expected: '免税(0%)' },
  { taxRateName: '免税', taxRateValue: 0, expected: '免税' },
  { taxRateName: '', taxRateValue: null, expected: '-' },
])('$taxRateName with $taxRateValue reads $expected', ({ expected, ...detail }) => {
  expect(taxText(detail)).toBe(expected);
});
