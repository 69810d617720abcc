import dayjs from 'dayjs';

import { DATE_FORMAT } from '@/utils/format';

/** Days are texts here, "2027-03-01", and months as well: "2027-03". */
export const dayOfNow = () => dayjs().format(DATE_FORMAT);

export const monthOf = (day: string) => day.slice(0, 7);

export const otherMonth = (month: string, steps: number) =>
  dayjs(`${month}-01`).add(steps, 'month').format('YYYY-MM');

/** The whole weeks, from Sunday to Saturday, in which a month lies. */
export function weeksOf(month: string): string[][] {
  const first = dayjs(`${month}-01`);
  const weeks = Math.ceil((first.day() + first.daysInMonth()) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (__, day) =>
      first.add(week * 7 + day - first.day(), 'day').format(DATE_FORMAT),
    ),
  );
}

/** How many days a day lies before today; less than 0 for one to come, null for what is no day. */
export function daysAgo(day: string, today: string): number | null {
  const days = dayjs(today).diff(dayjs(day), 'day');
  return Number.isNaN(days) ? null : days;
}
