import { delay, limitAsync } from 'es-toolkit';

import { settings } from '@/utils/settings';

import { getContentType, putFile } from './localFile';
import { signedPath, type StorageAccess } from './signedUrl';

const retries = 3;
/** Milliseconds without progress after which a transfer counts as dead. */
const patience = 30_000;

/**
 * Stores a picked file under a key. Rejects when it isn't there after a few attempts. Phones and browsers send only
 * some files at once to one place: any further ones would seem dead while they wait for their turn.
 */
export const storeFile = limitAsync(store, 3);

async function store(access: StorageAccess, uri: string, key: string): Promise<void> {
  const contentType = await getContentType(uri);
  const region = settings.storageRegion;
  const host = settings.storageUrl || `https://${access.bucket}.oss-${region}.aliyuncs.com`;
  for (let attempt = 0; attempt <= retries; attempt += 1) {
    const url = host + signedPath({ access, region, key, contentType });
    const status = await send(uri, url, contentType);
    if (status >= 200 && status < 300) return;
    // The service won't change its mind about a request that it has refused.
    if (status >= 400 && status < 500) break;
    // A lost network comes back after seconds, not at once: 1, 3 and 9 of them.
    if (attempt < retries) await delay(1000 * 3 ** attempt);
  }
  throw '文件上传失败';
}

/** The status of the answer, or 0 when none came. */
async function send(uri: string, url: string, contentType: string): Promise<number> {
  const abort = new AbortController();
  let timer = setTimeout(() => abort.abort(), patience);
  const onProgress = () => {
    clearTimeout(timer);
    timer = setTimeout(() => abort.abort(), patience);
  };
  // A transfer that was broken off may never end. It doesn't keep its turn: three of them would stop all others.
  const brokenOff = new Promise<number>((resolve) => {
    abort.signal.addEventListener('abort', () => resolve(0));
  });
  try {
    const transfer = putFile(uri, { url, contentType, onProgress, signal: abort.signal });
    return await Promise.race([transfer, brokenOff]);
  } catch {
    return 0;
  } finally {
    clearTimeout(timer);
  }
}
