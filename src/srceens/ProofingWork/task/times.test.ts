import { barsOf, consumedHours, planDuration } from './times';

/** What the platform sends in place of no date. */
const none = '0001-01-01T00:00:00Z';
const plan = { planStartTime: '2027-01-01T01:00:00Z', planEndTime: '2027-01-02T10:00:00Z' };

test.each([
  ['2027-01-04T01:00:00Z', '3天0小时'],
  ['2027-01-02T10:00:00Z', '1天9.0小时'],
  ['2027-01-02T00:59:00Z', '1天0小时'], // a minute less is no day of 24 hours
  [null, '-'],
  [none, '-'],
])('a plan until %s takes %s', (planEndTime, expected) => {
  expect(planDuration({ ...plan, planEndTime })).toBe(expected);
});

test.each([
  ['2天0小时', 48],
  ['0天5小时', 5],
  ['1天2小时', 26],
  ['未开始', 0],
  [null, 0],
])('%s is %d hours', (timeConsuming, expected) => {
  expect(consumedHours({ timeConsuming })).toBe(expected);
});

const noTimes = {
  planStartTime: none,
  planEndTime: none,
  actualStartTime: none,
  actualEndTime: none,
};
const start = { actualStartTime: '2027-01-01T02:00:00Z' };
const onTime = { ...plan, ...start, actualEndTime: '2027-01-01T12:00:00Z' };
const late = { ...plan, ...start, actualEndTime: '2027-01-02T10:00:01Z' };

test.each([
  ['no plan', {}, 0, 0],
  ['no plan, but an end', { actualEndTime: onTime.actualEndTime }, 0, 60],
  ['nothing but dates that are none', { ...noTimes, timeConsuming: '0天0小时' }, 0, 0],
  ['running', { ...plan, timeConsuming: '0天2小时' }, 100, 70],
  ['half the time was work', { ...onTime, timeConsuming: '0天5小时' }, 100, 50],
  ['more work than time', { ...onTime, timeConsuming: '2天0小时' }, 100, 100],
  [
    'an end without a start',
    { ...onTime, actualStartTime: null, timeConsuming: '0天5小时' },
    100,
    100,
  ],
  ['a second late', { ...late, timeConsuming: '0天5小时' }, 70, 100],
  ['less than a second late', { ...late, actualEndTime: '2027-01-02T10:00:00.9Z' }, 100, 60],
])('%s', (_case, task, planned, actual) => {
  expect(barsOf(task)).toMatchObject({ plan: planned, actual });
});
