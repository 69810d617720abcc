import { getDocumentPicture, type Picture } from '@/components/Image/source';

import type { ShownFile } from './types';

/** The small picture before a file's name. Other kinds than these have none. */
export function getKindPicture({ filename = '', uri }: ShownFile): Picture | undefined {
  if (/.\.(gif|png|jpe?g|webp|svg|psd|bmp|tif)$/i.test(filename)) {
    return uri || require('../../../assets/base1.png');
  }
  return getDocumentPicture(filename);
}
