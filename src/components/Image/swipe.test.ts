import { pageAfter } from './swipe';

test.each([
  { swipe: 'slowly past the middle', way: 0.6, speed: 20, expected: 4 },
  { swipe: 'slowly past the middle and stopped', way: -0.6, speed: 0, expected: 2 },
  { swipe: 'slowly, not far enough', way: 0.4, speed: 100, expected: 3 },
  { swipe: 'a short flick', way: 0.1, speed: 900, expected: 4 },
  { swipe: 'a short flick back', way: -0.1, speed: -900, expected: 2 },
  { swipe: 'far, and thrown back', way: 0.8, speed: -900, expected: 3 },
])('$swipe: from 3 to $expected', ({ way, speed, expected }) => {
  expect(pageAfter({ from: 3, way, speed })).toBe(expected);
});
