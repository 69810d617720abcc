import { jsonBody, noParameters } from '@/services/operation';

/** Lets the phone write to the object storage for a while. */
export type OssStsToken = {
  credentials?: { accessKeyId: string; accessKeySecret: string; securityToken: string } | null;
  bucketName: string;
  /** The tenant's code, a segment of every object key. */
  tntCode: string;
  /** The tenant's id. */
  tntId: string;
};

/** Names the stored object by the parts of its key. */
type StoredObject = {
  mimeType?: string;
  filename: string;
  folder: string;
  tenantId: string;
  /** Milliseconds. */
  timestamp: string;
};

export const getOssAliyunOssStsToken = noParameters<OssStsToken>(
  'GET',
  '/api/filecenter/oss/aliyun-oss-sts-token',
);
/** The public address of a file is this one, "/" and the object key. */
export const getOssOssShortLink = noParameters<string>('GET', '/api/filecenter/oss/oss-short-link');
export const postOssCallBackForStoken = jsonBody('/api/filecenter/oss/call-back-for-stoken');
/** Resolves to the new file's id. */
export const postOssCallBackForStokenForFileId = jsonBody<StoredObject, string>(
  '/api/filecenter/oss/call-back-for-stoken-for-file-id',
);
export const postOssGetCheckOssConfigure = noParameters(
  'POST',
  '/api/filecenter/oss/get-check-oss-configure',
);
