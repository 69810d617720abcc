import { issueRows, issueText } from './issueTexts';

const issues = [
  {
    id: '1',
    value: '版型',
    items: [
      { id: 'a', value: '肩宽' },
      { id: 'b', value: '' },
      { id: 'c', value: '领口' },
    ],
  },
  { id: '2', value: '工艺', items: [] },
  { id: '3', value: null },
];

test('issues are told with their kind, kinds without issues alone', () => {
  expect(issueText(issues)).toBe('版型 肩宽、版型 、版型 领口、工艺');
  expect(issueText(null)).toBe('');
  expect(issueRows(issues).map(({ itemsName }) => itemsName)).toEqual(['肩宽、领口', '', '']);
});
