import { groupInSight } from './colourGroups';

const tops = [0, 500, 900];

test.each([
  { offset: 0, end: 700, group: 0 },
  { offset: 499.5, end: 700, group: 1 },
  { offset: 600, end: 700, group: 1 },
  { offset: 700, end: 700, group: 2 },
  // All of it is in sight, and its end is reached from the beginning.
  { offset: 0, end: 0, group: 0 },
  { offset: 0, end: -200, group: 0 },
  // Pulled down beyond its top.
  { offset: -40, end: 700, group: 0 },
])('at $offset of $end: $group', ({ group, ...place }) => {
  expect(groupInSight(tops, place)).toBe(group);
});
