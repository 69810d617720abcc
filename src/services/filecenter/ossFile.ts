import { jsonBody } from '@/services/operation';
import type { StoredFile } from '@/services/types';

export const postOssFileGetByUrls = jsonBody<string[], StoredFile[]>(
  '/api/filecenter/oss-file/get-by-urls',
);
