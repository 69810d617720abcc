import type { Dayjs } from 'dayjs';

export type TimeWheel = {
  unit: 'year' | 'month' | 'date' | 'hour' | 'minute' | 'second';
  name: string;
  first: number;
  count: number;
  /** Between one entry and the next. */
  step?: number;
};

/** A time between two entries stands on the one before. */
export function indexOn({ unit, first, count, step = 1 }: TimeWheel, time: Dayjs): number {
  return Math.min(Math.floor((time.get(unit) - first) / step), count - 1);
}

export function labelsOf({ unit, name, first, count, step = 1 }: TimeWheel): string[] {
  const shift = unit === 'month' ? 1 : 0; // January is month 0.
  return Array.from({ length: count }, (_, index) => `${first + index * step + shift}${name}`);
}

/** The time that the wheels show. 31 January with its month turned to the next is 28 February. */
export function timeOn(wheels: TimeWheel[], indexes: number[], before: Dayjs): Dayjs {
  return wheels.reduce((time, { unit, first, step = 1 }, place) => {
    const part = first + indexes[place] * step;
    return time.set(unit, unit === 'date' ? Math.min(part, time.daysInMonth()) : part);
  }, before);
}
