import { markedItems, noMarks, toggleGroup, toggleItem, type ItemGroup } from './itemMarks';

const group = (id: string, ...items: string[]): ItemGroup => ({
  id,
  name: id,
  items: items.map((item) => ({ id: item, name: item })),
});

const look = group('外观', '色差', '污渍');
const craft = group('工艺', '针距', '污渍');

test.each([
  { taps: [], picked: [] },
  {
    taps: [
      [craft, '针距'],
      [look, '色差'],
    ],
    picked: ['外观/色差', '工艺/针距'],
  },
  // Stands in both groups, and belongs to the one where it was tapped.
  { taps: [[craft, '污渍']], picked: ['工艺/污渍'] },
  {
    taps: [
      [craft, '污渍'],
      [look, '污渍'],
    ],
    picked: [],
  },
  { taps: [[look], [craft, '针距']], picked: ['外观/色差', '外观/污渍', '工艺/针距'] },
  { taps: [[look, '色差'], [look], [look]], picked: [] },
  // The switch is still on after a single tap, so the next one turns it off.
  { taps: [[look], [look, '色差'], [look]], picked: [] },
] as { taps: [ItemGroup, string?][]; picked: string[] }[])('$taps marks $picked', (row) => {
  const marks = row.taps.reduce(
    (before, [at, item]) => (item ? toggleItem(before, at, item) : toggleGroup(before, at)),
    noMarks,
  );
  const picked = markedItems([look, craft], marks);
  expect(picked.map((item) => `${item.qcProjectGroupId}/${item.qcProjectId}`)).toEqual(row.picked);
});
