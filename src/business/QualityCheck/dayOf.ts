import { DATE_FORMAT, formatDate } from '@/utils/format';

/** The day of a record as a date field holds it, empty when there is none. */
export function dayOf(time: string | null | undefined): string {
  const day = formatDate(time, DATE_FORMAT);
  return day === '-' ? '' : day;
}
