import type { GestureResponderEvent } from 'react-native';

import { longSubmits } from '@/utils/useSubmit';

import { isSecondHalf } from './secondHalf';

let now = 0;
beforeEach(() => {
  now += 1000;
});

const press = (pageX?: number, pageY?: number) =>
  ({ nativeEvent: { pageX, pageY, timestamp: now } }) as GestureResponderEvent;

test.each([
  { name: 'another button', id: 'b', label: '借出', expected: true },
  { name: 'the same with another label', id: 'a', label: '归还', expected: true },
  { name: 'the same', id: 'a', label: '借出', expected: false },
  { name: 'another one further away', id: 'b', label: '归还', x: 125, expected: false },
  { name: 'another one later', id: 'b', label: '归还', wait: 400, expected: false },
  { name: 'another one by a key', id: 'b', label: '归还', x: 0, y: 0, expected: false },
])(
  'a second tap on $name is dropped: $expected',
  ({ id, label, x = 100, y = 100, wait = 200, expected }) => {
    expect(isSecondHalf(press(100, 100), 'a', '借出')).toBe(false);
    now += wait;
    expect(isSecondHalf(press(x, y), id, label)).toBe(expected);
  },
);

test('who taps on and on does nothing else there, and a press without an event counts', () => {
  isSecondHalf(press(100, 100), 'a', '借出');
  for (let more = 0; more < 3; more += 1) {
    now += 250;
    expect(isSecondHalf(press(100, 100), 'b', '归还')).toBe(true);
  }
  expect(isSecondHalf(undefined, 'b', '归还')).toBe(false);
});

test.each([
  { name: 'who taps again on a button at work', taps: 2, wait: 1100, expected: true },
  { name: 'who has tapped so a while ago', taps: 2, wait: 1200, expected: false },
  { name: 'who waits for the reply', taps: 1, wait: 700, expected: false },
])('$name does nothing else there by mistake: $expected', ({ taps, wait, expected }) => {
  isSecondHalf(press(100, 100), 'a', '借出');
  longSubmits.setState(1, true);
  for (let more = 1; more < taps; more += 1) {
    now += 700;
    isSecondHalf(press(100, 100), 'a', '借出');
  }
  longSubmits.setState(0, true);
  now += wait;
  expect(isSecondHalf(press(100, 100), 'a', '归还')).toBe(expected);
});
