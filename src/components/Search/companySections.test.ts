import { companySections } from './companySections';

test('sorts companies by code, and those without a letter to the end', () => {
  const codes = ['sto', 'SF', '1HX', 'ane', null, 'Yunda', 'ANEKY', ''];
  const companies = codes.map((value, key) => ({ value, label: '快递', key: String(key) }));
  const sections = companySections(companies as Parameters<typeof companySections>[0]);
  expect(
    sections.map((section) => [section.letter, ...section.companies.map((c) => c.value)]),
  ).toEqual([
    ['A', 'ane', 'ANEKY'],
    ['S', 'SF', 'sto'],
    ['Y', 'Yunda'],
    ['#', null, '', '1HX'],
  ]);
});
