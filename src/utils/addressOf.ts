import type { StoredFile } from '@/services/types';

type Place = Pick<StoredFile, 'externalUrl' | 'filePath'>;

/** Where a file of the platform can be had; undefined when there is none. */
export function addressOf(file: Place | null | undefined): string | undefined {
  return file?.externalUrl ? `${file.externalUrl}${file.filePath}` : undefined;
}
