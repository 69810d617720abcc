import dayjs, { type Dayjs } from 'dayjs';

import { DATE_FORMAT } from '@/utils/format';

export type StageKind = 'date' | 'time';

/** Two days as "YYYY-MM-DD", or two times of a day as "HH:mm". */
export type StageRange = [start: string, end: string];

const formats = { date: DATE_FORMAT, time: 'HH:mm' };

const textOf = (kind: StageKind, time: Dayjs) => time.format(formats[kind]);

export const timeOf = (kind: StageKind, text: string) =>
  dayjs(kind === 'time' ? `2000-01-01 ${text}` : text);

/** What a sheet starts with: today, or the half hour that it is now. */
export function rangeAround(kind: StageKind, now: Dayjs): StageRange {
  const start = kind === 'time' ? now.minute(now.minute() < 30 ? 0 : 30) : now;
  return [textOf(kind, start), textOf(kind, endAfter(kind, start))];
}

/** The range with another start or end. A start behind the end takes the end along. */
export function withSide(
  kind: StageKind,
  [start, end]: StageRange,
  side: 'start' | 'end',
  time: Dayjs,
): StageRange {
  const text = textOf(kind, time);
  if (side === 'end') return [start, text];
  return [text, isInOrder([text, end]) ? end : textOf(kind, endAfter(kind, time))];
}

const endAfter = (kind: StageKind, start: Dayjs) =>
  kind === 'time' ? start.add(30, 'minute') : start;

/** A day that lasts until 00:00 ends there. */
export const isInOrder = ([start, end]: StageRange) => start <= (end === '00:00' ? '24:00' : end);
