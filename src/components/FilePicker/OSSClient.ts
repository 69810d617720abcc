import type { PickedFile } from '@/device/pickers';
import { storeFile } from '@/device/objectStorage';
import {
  getOssAliyunOssStsToken,
  getOssOssShortLink,
  postOssCallBackForStokenForFileId,
} from '@/services/filecenter/oss';
import { globalStore } from '@/store/globalStore';
import { isWithoutData } from '@/utils/request';

export type UploadedFile = PickedFile & {
  /** The platform's id of the file. */
  id: string;
  /** The public address of the file. */
  url: string;
};

/** Uploads files to a folder, and tells the platform of each. It asks for its credentials once. */
export function OSSClient({ folder = 'Oms' }: { folder?: string }) {
  let credentials: ReturnType<typeof getAccess> | undefined;
  return {
    uploadFile: async (files: PickedFile[]): Promise<UploadedFile[]> => {
      const { access, shortLink, tntCode, tntId } = await (credentials ??= getAccess());
      const upload = async (file: PickedFile): Promise<UploadedFile> => {
        const timestamp = newTimestamp();
        const filename = getObjectName(file);
        const key = `BizFile/${tntCode}/${folder}/${timestamp}-${filename}`;
        const { token } = globalStore.getState();
        await storeFile(access, file.uri, key);
        // A save may wait for this. Whoever has signed in meanwhile must not send it in their own name.
        if (globalStore.getState().token !== token) throw '文件上传失败';
        const id = await postOssCallBackForStokenForFileId({
          mimeType: file.type,
          filename,
          folder,
          tenantId: tntId,
          timestamp,
        });
        if (isWithoutData(id)) throw '文件上传失败';
        return { ...file, id, url: `${shortLink}/${key}` };
      };
      return Promise.all(files.map(upload));
    },
  };
}

async function getAccess() {
  const token = await getOssAliyunOssStsToken();
  const shortLink = await getOssOssShortLink();
  if (isWithoutData(token) || isWithoutData(shortLink)) throw '获取OSS配置失败';
  const { credentials, bucketName, tntCode, tntId } = token;
  if (!credentials) throw '获取OSS配置失败';
  return { access: { ...credentials, bucket: bucketName }, shortLink, tntCode, tntId };
}

let lastTime = 0;

/** An object is known by its time and name: files of one name need a time each. */
function newTimestamp(): string {
  lastTime = Math.max(Date.now(), lastTime + 1);
  return String(lastTime);
}

/**
 * The name becomes a part of a public address as it is. What would end the address there, or lead
 * to another folder, is replaced, and so is the plus, which the object storage takes for a space there.
 */
function getObjectName({ filename, uri }: PickedFile): string {
  const name = filename || uri.slice(uri.lastIndexOf('/') + 1);
  return name.replace(/[/\\?#%+]/g, '_');
}
