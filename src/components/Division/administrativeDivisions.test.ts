import { administrativeDivisions, type DivisionNode } from './administrativeDivisions';

const all = administrativeDivisions.flatMap(function list(node): DivisionNode[] {
  return [node, ...(node.children ?? []).flatMap(list)];
});

/** The names on the way to a code, level by level. */
function pathTo(code: string, nodes = administrativeDivisions): string[] | undefined {
  for (const { code: own, name, children = [] } of nodes) {
    const below = own === code ? [] : pathTo(code, children);
    if (below) return [name, ...below];
  }
}

test.each([
  ['110101', ['北京市', '东城区']],
  ['130102', ['河北省', '石家庄市', '长安区']],
  ['130181', ['河北省', '石家庄市', '辛集市']],
  ['130502', ['河北省', '邢台市', '襄都区']],
  ['130284', ['河北省', '唐山市', '滦州市']],
  ['441900', ['广东省', '东莞市']],
  ['620200', ['甘肃省', '嘉峪关市']],
  ['429004', ['湖北省', '仙桃市']],
  ['710000', ['台湾省']],
])('finds %s at %j', (code, path) => {
  expect(pathTo(code)).toEqual(path);
});

test.each([
  ['110000', 16, '110101', '110119'],
  ['120000', 16, '120101', '120119'],
  ['130100', 22, '130102', '130184'],
  ['130600', 24, '130602', '130684'],
])('%s has %i divisions, from %s to %s', (code, count, first, last) => {
  const children = all.find((node) => node.code === code)?.children ?? [];
  expect([children.length, children[0].code, children.at(-1)?.code]).toEqual([count, first, last]);
});

test('has no more than three levels, each in the order of the codes, and no id twice', () => {
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
  for (const nodes of [administrativeDivisions, ...all.map(({ children = [] }) => children)]) {
    const codes = nodes.map(({ code }) => code);
    expect(codes).toEqual([...codes].sort());
  }
  expect(all.filter(({ type, isLeaf }) => type === 3 && !isLeaf)).toEqual([]);
  const municipalities = all.filter(({ isMunicipalities }) => isMunicipalities);
  expect(municipalities.map(({ name }) => name)).toEqual(
    expect.arrayContaining(['北京市', '天津市', '上海市', '重庆市']),
  );
  expect(municipalities).not.toContainEqual(expect.objectContaining({ name: '海南省' }));
});
