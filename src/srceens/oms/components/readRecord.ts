import { pick } from 'es-toolkit';

/**
 * These fields of the record that a route carries as a text, which may have been encoded once more than the
 * address asks for. What can't be read, or lacks one of them, counts as absent.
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
