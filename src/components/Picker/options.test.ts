import { chosenOptions, columnsOf, pathTo, turn } from './options';

const leaf = (value: string) => ({ value, label: value });

const regions = [
  { ...leaf('北京市'), code: '11', children: [leaf('东城区'), leaf('西城区')] },
  {
    ...leaf('浙江省'),
    code: '33',
    children: [
      { ...leaf('杭州市'), children: [leaf('上城区'), leaf('西湖区')] },
      { ...leaf('宁波市'), children: [leaf('海曙区')] },
    ],
  },
  { ...leaf('海外'), code: '99' },
];

const labels = (path: number[]) => chosenOptions(regions, path).map(({ label }) => label);

test.each([
  { values: [], expected: ['北京市', '东城区'] },
  { values: ['浙江省', '杭州市', '西湖区'], expected: ['浙江省', '杭州市', '西湖区'] },
  { values: ['浙江省', '宁波市'], expected: ['浙江省', '宁波市', '海曙区'] },
  { values: ['浙江省', '温州市', '西湖区'], expected: ['浙江省', '杭州市', '西湖区'] },
  { values: ['海外'], expected: ['海外'] },
])('$values opens on $expected', ({ values, expected }) => {
  expect(labels(pathTo(regions, values))).toEqual(expected);
});

test('a turned wheel takes those after it along', () => {
  const path = pathTo(regions, ['浙江省', '杭州市', '西湖区']);
  expect(labels(turn(path, [1, 1, 1]))).toEqual(['浙江省', '宁波市', '海曙区']);
  expect(columnsOf(regions, turn(path, [2, 0, 1])).map(({ length }) => length)).toEqual([3, 0, 0]);
});

test('a chosen option keeps its own fields, without the options under it', () => {
  expect(chosenOptions(regions, [1, 0, 0])[0]).toEqual({ ...leaf('浙江省'), code: '33' });
});

test('without options there is one empty wheel', () => {
  expect(columnsOf([], pathTo([], ['a']))).toEqual([[]]);
});
