import { chosenText } from './chosenText';

const options = [
  { label: '全部', value: '' },
  { label: '待接单', value: 1 },
  { label: '已接单', value: 2 },
  { label: '已拒绝', value: '3' },
];

test.each([
  { value: undefined, text: '状态' },
  { value: '', text: '状态' },
  { value: [], text: '状态' },
  { value: 1, text: '待接单' },
  { value: '1', text: '' },
  { value: [2], text: '已接单' },
  { value: ['3', 1, 2], text: '已拒绝等' },
])('says "$text" for $value', ({ value, text }) => {
  expect(chosenText('状态', value, options)).toBe(text);
});
