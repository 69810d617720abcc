import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';

const datePattern =
  /^(\d{4})([-/:])(0?[1-9]|1[0-2])\2(0?[1-9]|[12]\d|3[01])(?:[ T]([01]\d|2[0-3])(?::([0-5]\d))?(?::([0-5]\d))?(?:\.\d+)?(Z?))?$/;

/** "No date", as the platform writes it, with or without a zone. In UTC it would be in the year 0. */
const noDate = '0001-01-01';

const isDateField = (name: string) => /date|time/i.test(name);

/**
 * A copy of what is about to be sent, with its dates in UTC. A bare text is taken for a date if it
 * looks like one. Inside records only the fields that are named after a date or a time are: a
 * message, a remark or a scanned code may look like a date and must arrive as it was typed.
 */
export function transformReqToUTCTime(value: unknown): unknown {
  return convert(value, true);
}

function convert(value: unknown, isDate: boolean): unknown {
  if (typeof value === 'string') return isDate ? toUtc(value) : value;
  if (Array.isArray(value)) return value.map((item) => convert(item, isDate));
  if (!isPlainObject(value)) return value;
  // A condition of a query names its field in a value of its own, and says of what type it is.
  const isCondition = 'fieldName' in value && 'fieldType' in value;
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => [
      name,
      convert(
        item,
        isCondition && name === 'value' ? value.fieldType !== 'string' : isDateField(name),
      ),
    ]),
  );
}

function toUtc(text: string): string {
  const parts = datePattern.exec(text);
  if (!parts || text.startsWith(noDate)) return text;
  const [year, month, day, hour, minute, second] = [1, 3, 4, 5, 6, 7].map((i) =>
    Number(parts[i] ?? 0),
  );
  const time = new Date(0);
  const isDay = parts[5] === undefined;
  const isUtc = isDay || Boolean(parts[8]);
  if (isUtc) {
    time.setUTCFullYear(year, month - 1, day);
    time.setUTCHours(hour, minute, second);
  } else {
    time.setFullYear(year, month - 1, day);
    time.setHours(hour, minute, second, 0);
  }
  // 31 February runs over into March: no date, so it stays what it was.
  const runsOver = isUtc ? time.getUTCDate() !== day : time.getDate() !== day;
  // For the platform a day begins when it does in Shanghai, wherever the phone is; `formatDate` reads it so.
  if (isDay) time.setUTCHours(-8);
  return runsOver ? text : `${time.toISOString().slice(0, 19)}Z`;
}
