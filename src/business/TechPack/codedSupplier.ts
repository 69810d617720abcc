import { withCode } from '@/utils/text';

type Text = string | null | undefined;

/** A supplier goes by its code: without one, the name alone says nothing. */
export function codedSupplier(code: Text, name: Text): string {
  return code ? withCode(code, name) : '-';
}
