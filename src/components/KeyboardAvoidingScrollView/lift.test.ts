import { liftFor } from './lift';

test.each([
  { what: 'covered by the keyboard', pageY: 700, current: 0, expected: 240 },
  { what: 'above the keyboard', pageY: 300, current: 0, expected: 0 },
  { what: 'only its lower part covered', pageY: 490, current: 0, expected: 0 },
  { what: 'the next one, measured while lifted', pageY: 520, current: 240, expected: 300 },
  { what: 'one further up, pushed off the screen', pageY: -100, current: 240, expected: 0 },
])('$what: lifted by $expected', ({ pageY, current, expected }) => {
  expect(liftFor({ pageY, height: 40 }, current, 500)).toBe(expected);
});
