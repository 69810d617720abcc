import { readRecord } from './readRecord';

const record = { customerCode: 'KH1', productCode: '100%25棉' };
const text = JSON.stringify(record);

test.each([
  ['as it is', text, record],
  ['encoded once more', encodeURIComponent(text), record],
  ['with more than that', JSON.stringify({ id: '1', ...record }), record],
  ['without a field', '{"customerCode":"KH1"}', null],
  ['with another kind of value', '{"customerCode":"KH1","productCode":7}', null],
  ['null', 'null', null],
  ['broken off', text.slice(0, 20), null],
  ['broken off in a character', '%E6%A3', null],
  ['missing', undefined, null],
])('%s', (_, given, expected) => {
  expect(readRecord(given, ['customerCode', 'productCode'])).toEqual(expected);
});
