import { pick } from 'es-toolkit';

/**
 * Reads some fields of a record that a route parameter holds as JSON, perhaps encoded once too often. Null if it
 * can't be read, or if one of the fields isn't a text.
 */
export function readRecord<Field extends string>(
  text: string | undefined,
  fields: readonly Field[],
): Record<Field, string> | null {
  for (const decode of [(raw: string) => raw, decodeURIComponent]) {
    try {
      const record: unknown = JSON.parse(decode(text ?? ''));
      if (typeof record !== 'object' || record === null) return null;
      const isText = (field: Field) => typeof record[field as never] === 'string';
      return fields.every(isText) ? pick(record as Record<Field, string>, fields) : null;
    } catch {
      // It may have been encoded once more.
    }
  }
  return null;
}
