import type { PictureProps } from '@/device/picture';

export type Picture = PictureProps['source'];

type Wanted = {
  source?: Picture | null;
  uri?: Picture | null;
  url?: Picture | null;
  /** The size, in points, in which the object storage is to send the picture. */
  width?: number;
  height?: number;
  /** How the object storage fits the picture into that size. */
  mode?: string;
  useOriginImage?: boolean;
};

/** What stands for a document, which no image view can draw. */
export function getDocumentPicture(name: string): Picture | undefined {
  if (/.\.pdf$/i.test(name)) return require('../../../assets/pdf.png');
  if (/.\.docx?$/i.test(name)) return require('../../../assets/word.png');
}

export function getSource({
  source,
  url,
  uri = url,
  width,
  height,
  mode,
  useOriginImage = false,
}: Wanted): Picture {
  if (source) return source;
  if (!uri) return require('../../../assets/img_empty.png');
  if (typeof uri !== 'string') return uri;
  const size = { width: width || height, height: height || width };
  const isResized = uri.includes('.oss') && size.width && !useOriginImage;
  return (
    getDocumentPicture(uri) ??
    (isResized
      ? `${uri}?x-oss-process=image/resize,${mode || 'm_fill'},w_${size.width},h_${size.height}`
      : uri)
  );
}
