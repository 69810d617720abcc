import { transformReqToUTCTime } from './utcTime';

// The tests run in Asia/Shanghai, eight hours ahead of UTC.
test.each([
  ['2024-01-05', '2024-01-04T16:00:00Z'],
  ['2024-01-05 10:30:00', '2024-01-05T02:30:00Z'],
  ['2024-1-5 10:30', '2024-01-05T02:30:00Z'],
  ['2024-01-05T10:30:00Z', '2024-01-05T10:30:00Z'],
  ['2024-01-05T10:30:00.123Z', '2024-01-05T10:30:00Z'],
  ['2024-01-05T10:30:00+08:00', '2024-01-05T10:30:00+08:00'],
  ['2024-01-05T10:30:00.123+08:00', '2024-01-05T10:30:00.123+08:00'],
  ['2024-13-05', '2024-13-05'],
  ['2024-01/05', '2024-01/05'],
  ['24-01-05', '24-01-05'],
  ['2024-02-31', '2024-02-31'],
  ['0001-01-01T00:00:00Z', '0001-01-01T00:00:00Z'],
  ['0001-01-01T00:00:00', '0001-01-01T00:00:00'],
])('the bare text %s goes out as %s', (text, expected) => {
  expect(transformReqToUTCTime(text)).toBe(expected);
});

test('in a record, only fields that are named after a date or time change', () => {
  const body = {
    remark: '2024-05-01',
    shelf: { code: '1001-01-03' },
    deliveryDate: '2024-05-01',
    node: { planTimes: ['2024-05-01', ''], qty: 3 },
    filterQuery: {
      filters: [
        {
          conditions: [
            { fieldName: 'code', fieldType: 'string', operator: 'contains', value: ['2024-05-01'] },
            { fieldName: 'due', fieldType: 'datetime', operator: 'between', value: ['2024-05-01'] },
          ],
        },
      ],
    },
  };
  const before = structuredClone(body);
  expect(transformReqToUTCTime(body)).toEqual({
    remark: '2024-05-01',
    shelf: { code: '1001-01-03' },
    deliveryDate: '2024-04-30T16:00:00Z',
    node: { planTimes: ['2024-04-30T16:00:00Z', ''], qty: 3 },
    filterQuery: {
      filters: [
        {
          conditions: [
            { fieldName: 'code', fieldType: 'string', operator: 'contains', value: ['2024-05-01'] },
            {
              fieldName: 'due',
              fieldType: 'datetime',
              operator: 'between',
              value: ['2024-04-30T16:00:00Z'],
            },
          ],
        },
      ],
    },
  });
  expect(body).toEqual(before);
});
