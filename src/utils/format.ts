import dayjs, { type Dayjs } from 'dayjs';

export const DATE_FORMAT = 'YYYY-MM-DD';
export const DATE_TIME_FORMAT = 'YYYY-MM-DD HH:mm:ss';

/** Whether there is a date: the platform writes a missing one as the first day of the year 1. */
export const isDate = (value: string | null | undefined): value is string =>
  Boolean(value) && !value!.startsWith('0001-01-01');

const hasZone = /T.*(Z|[+-]\d\d:?\d\d)$/;
const eightHours = 8 * 60 * 60 * 1000;

/**
 * The platform keeps a day as the moment in which it begins in Shanghai, eight hours before it does in UTC. It is
 * the same day on a phone that is elsewhere: a delivery isn't due, nor an invoice written, a day earlier there.
 */
function dayInShanghai(time: Dayjs): string | undefined {
  const clock = new Date(time.valueOf() + eightHours).toISOString();
  return clock.endsWith('T00:00:00.000Z') ? clock.slice(0, 10) : undefined;
}

/** A time of the platform in the phone's own time; "-" when there is none. */
export function formatDate(value: string | null | undefined, format = DATE_TIME_FORMAT): string {
  if (!isDate(value)) return '-';
  const time = dayjs(value);
  // The platform may have put the date into words.
  if (!time.isValid()) return value;
  const day = format === DATE_FORMAT && hasZone.test(value) && dayInShanghai(time);
  return day || time.format(format);
}

/** A time of the platform as a date field holds it: empty when there is none. */
export function fieldDate(value: string | null | undefined, format = DATE_FORMAT): string {
  const date = formatDate(value, format);
  return date === '-' ? '' : date;
}

/** A value for the screen: "-" stands for every missing one, and for 0 and false. */
export function formatText<Value>(value: Value): NonNullable<Value> | '-' {
  return value || '-';
}

/**
 * A number with at most so many decimals. What is missing stays missing, what is no number counts
 * as 0, and a number of decimals that is out of range gives null.
 */
export function formatFixNum<Value>(value: Value, digits?: number): Value | number | null {
  if (!value) return value;
  try {
    return Number(Number(value).toFixed(digits)) || 0;
  } catch {
    return null;
  }
}
