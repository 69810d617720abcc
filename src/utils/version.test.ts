import { compareVersion } from './version';

test.each([
  ['1.2.10', '1.2.9', 1],
  ['1.9', '1.10', -1],
  ['1.2', '1.2.0', 0],
  ['1.2', '1.2.1', -1],
  ['1.2.3-beta', '1.2.3', 0],
  ['1.x.1', '1.5.0', 1],
  ['', '2.0', 0],
  ['2.0', undefined, 0],
])('%s against %s: %i', (a, b, result) => {
  expect(compareVersion(a, b)).toBe(result);
});
