import type { StoredFile } from '@/services/types';

type StoredObject = { type: string; bytes: Buffer };

/** What was put into the object storage, by key. */
export const storedObjects = () => new Map<string, StoredObject>();

/** The files that the platform was told of. */
export const files = (): StoredFile[] => [];
