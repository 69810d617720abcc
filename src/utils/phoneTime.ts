import dayjs from 'dayjs';

import { DATE_FORMAT, formatDate, isDate } from './format';

/**
 * A date that the platform may have put into words itself: a day alone, or any other text, stays as it
 * came. A time is shown on the phone's clock, and of it only the day unless `format` says otherwise.
 */
export function phoneTime(text: string | null | undefined, format: string = DATE_FORMAT): string {
  if (!isDate(text)) return '';
  const isTime = /^\d{4}-\d\d-\d\d[T ]\d\d:/.test(text) && dayjs(text).isValid();
  return isTime ? formatDate(text, format) : text;
}
