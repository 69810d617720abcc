import type { OssStsToken, postOssCallBackForStokenForFileId } from '@/services/filecenter/oss';
import type { postOssFileGetByUrls } from '@/services/filecenter/ossFile';

import { files, storedObjects } from '../data/files';
import { id } from '../data/sample';
import { refuse, type Call, type Feature, type Sent } from '../platform';

/** Uploads: the app puts a file under `/oss/<key>` and then tells the platform of it. */
export const fileCentre: Feature = ({ data }) => ({
  'GET /api/filecenter/oss/aliyun-oss-sts-token': ({ user: { tenant } }): OssStsToken => ({
    credentials: {
      accessKeyId: 'sample',
      accessKeySecret: 'sample',
      securityToken: 'sample',
    },
    bucketName: 'sample',
    tntCode: tenant.code,
    tntId: tenant.id,
  }),
  'GET /api/filecenter/oss/oss-short-link': ({ origin }) => `${origin}/oss`,
  'POST /api/filecenter/oss/call-back-for-stoken-for-file-id': ({
    user: { tenant },
    origin,
    body: { tenantId, folder, timestamp, filename },
  }: Call<Sent<typeof postOssCallBackForStokenForFileId>>) => {
    const key = `BizFile/${tenant.code}/${folder}/${timestamp}-${filename}`;
    if (tenantId !== tenant.id || !data(storedObjects).has(key)) refuse(404, '未找到已上传的文件');
    const file = {
      id: id('file', key),
      externalUrl: `${origin}/oss/`,
      filePath: key,
      fileName: filename,
    };
    data(files).push(file);
    return file.id;
  },
  'POST /api/filecenter/oss-file/get-by-urls': ({
    body: addresses,
  }: Call<Sent<typeof postOssFileGetByUrls>>) =>
    data(files).filter((file) => addresses.includes(file.externalUrl + file.filePath)),
});
