import { postOssFileGetByUrls } from '@/services/filecenter/ossFile';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';

/** The ids of stored files, in the order of their addresses. Those that can't be found are missing. */
export async function fileUrlsToIds(urls: string[]): Promise<string[]> {
  try {
    const files = asList(await postOssFileGetByUrls(urls));
    const ids = new Map(files.map((file) => [addressOf(file), file.id]));
    return urls.flatMap((url) => ids.get(url) || []);
  } catch {
    return [];
  }
}
