import { assignGroups, tick } from './groups';

test.each([
  { group: '1', taps: 'AB', chosen: 'B' },
  { group: '1', taps: 'ABB', chosen: 'B' },
  { group: '5', taps: 'AB', chosen: 'AB' },
  { group: '5', taps: 'ABA', chosen: 'B' },
  { group: '5', taps: 'ABAA', chosen: 'BA' },
])('$taps in group $group chooses $chosen', ({ group, taps, chosen }) => {
  const selection = [...taps].reduce(
    // Each tap brings a record of its own, as every load does.
    (before, value) =>
      tick(before, { value, label: value, userName: value }, assignGroups[Number(group)]),
    [] as Parameters<typeof tick>[0],
  );
  expect(selection.map(({ value }) => value).join('')).toBe(chosen);
});
