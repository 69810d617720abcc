import type { StoredFile } from '@/services/types';

/** Where a file of the platform can be had; undefined when there is none. */
export function addressOf(file: StoredFile | null | undefined): string | undefined {
  return file ? `${file.externalUrl}${file.filePath}` : undefined;
}
