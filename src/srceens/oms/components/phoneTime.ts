import dayjs from 'dayjs';

import { DATE_FORMAT, formatDate, isDate } from '@/utils/format';

/**
 * A date of the platform as the portal shows it: a time on the phone's clock, of which `format` takes the
 * day unless it says otherwise. A day alone, or any other text, stays as it came.
 */
export function phoneTime(text: string | null | undefined, format: string = DATE_FORMAT): string {
  if (!isDate(text)) return '';
  const isTime = /^\d{4}-\d\d-\d\d[T ]\d\d:/.test(text) && dayjs(text).isValid();
  return isTime ? formatDate(text, format) : text;
}
