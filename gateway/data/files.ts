import type { StoredFile } from '@/services/types';

import type { Data } from '../platform';
import { found } from '../records';
import { id } from './sample';

type StoredObject = { type: string; bytes: Buffer };

/** What was put into the object storage, by key. */
export const storedObjects = () => new Map<string, StoredObject>();

/** The files that the platform was told of. */
export const files = (): StoredFile[] => [];

/** A drawn picture (`/pictures/…`) as a file of its owner's. */
export const storedPicture = (ownerId: string, url: string, fileName: string): StoredFile => ({
  id: id('file', ownerId, fileName),
  externalUrl: '/pictures/',
  filePath: url.replace('/pictures/', ''),
  fileName,
});

/** A file of which only the address is known. */
export function fileAt(url: string): StoredFile {
  const start = url.lastIndexOf('/') + 1;
  const fileName = url.slice(start);
  return { id: id('file', url), externalUrl: url.slice(0, start), filePath: fileName, fileName };
}

/** The files that a record is saved with, by their ids: uploaded ones and those that it had before. */
export const filesOf = (
  data: Data,
  fileIds: readonly string[] = [],
  before: readonly StoredFile[] | null = [],
): StoredFile[] => {
  const known = [...data(files), ...(before ?? [])];
  return fileIds.map((fileId) => found(known, fileId, '附件'));
};
