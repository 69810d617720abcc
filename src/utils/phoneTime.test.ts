import { DATE_TIME_FORMAT } from './format';
import { phoneTime } from './phoneTime';

test.each([
  { text: '2026-05-01T16:00:00Z', day: '2026-05-02', time: '2026-05-02 00:00:00' },
  { text: '2026-05-01T15:59:59.123Z', day: '2026-05-01', time: '2026-05-01 23:59:59' },
  { text: '2026-05-01 09:30:00', day: '2026-05-01', time: '2026-05-01 09:30:00' },
  { text: '2026-05-01', day: '2026-05-01', time: '2026-05-01' },
  { text: '五月上旬', day: '五月上旬', time: '五月上旬' },
  { text: '2026-05-01T99:00:00Z', day: '2026-05-01T99:00:00Z', time: '2026-05-01T99:00:00Z' },
  { text: '0001-01-01T00:00:00Z', day: '', time: '' },
  { text: null, day: '', time: '' },
])('$text is the day "$day" and the time "$time"', ({ text, day, time }) => {
  expect(phoneTime(text)).toBe(day);
  expect(phoneTime(text, DATE_TIME_FORMAT)).toBe(time);
});
