import { typesOf } from './material';

test('types stand in the order of their first materials, with the number of all their materials', () => {
  // Keys that look like numbers would change places in an object.
  const materials = ['20', '3', '20', '', '20'].map((typeKey) => ({
    typeKey,
    mtTypeName: `类型${typeKey}`,
    mtCode: 'M',
    mtName: '物料',
  }));
  expect(typesOf(materials).map(({ name, count }) => `${name} ${count}`)).toEqual([
    '类型20 3',
    '类型3 1',
    '类型 1',
  ]);
});
