import { Platform } from 'react-native';

import { Toast } from '@/components/Toast/Toast';
import {
  pickDocuments,
  pickFromAlbum,
  takePhoto,
  type MediaOptions,
  type PickedFile,
} from '@/device/pickers';
import type { Option } from '@/services/types';

import { OSSClient, type UploadedFile } from './OSSClient';

export const PickerType = { CAMERA: 'camera', ALBUM: 'album', FILE: 'file' } as const;
type Source = (typeof PickerType)[keyof typeof PickerType];

const sources: Option<Source>[] = [
  { label: '相册', value: PickerType.ALBUM },
  { label: '拍照', value: PickerType.CAMERA },
  { label: '文件', value: PickerType.FILE },
];

/** What it doesn't name itself goes to the album and the camera. */
type Props = MediaOptions & {
  type?: Source[];
  /** Where the files are kept in the object storage. */
  folder?: string;
  uploadType?: 'single' | 'multiple';
  maxLength?: number;
  onChange?: (files: UploadedFile[]) => void;
};

/** Offers the ways to pick files. What is picked is uploaded, and only then handed on. */
export function FilePicker({
  type = [PickerType.ALBUM],
  folder = 'Oms',
  uploadType = 'single',
  maxLength,
  onChange,
  ...options
}: Props) {
  const multiple = uploadType === 'multiple';
  const media = { ...options, allowsMultipleSelection: multiple, selectionLimit: maxLength };
  const pick: Record<Source, () => Promise<PickedFile[]>> = {
    album: () => pickFromAlbum(media),
    camera: () => takePhoto(media),
    file: () => pickDocuments(multiple),
  };
  return {
    type,
    pickerOptions: sources.filter(
      ({ value }) =>
        type.includes(value) && !(value === PickerType.CAMERA && Platform.OS === 'web'),
    ),
    handlePickerSelect: async ([source]: Source[]): Promise<void> => {
      const files = await pick[source]?.();
      if (!files?.length) return;
      const uploaded = await upload(folder, files);
      if (uploaded) onChange?.(uploaded);
    },
  };
}

async function upload(folder: string, files: PickedFile[]): Promise<UploadedFile[] | null> {
  try {
    return await OSSClient({ folder }).uploadFile(files);
  } catch (failure) {
    // A refusal has been shown by the request client; shown again in place it stays one message.
    Toast(typeof failure === 'string' ? failure : '文件上传失败');
    return null;
  }
}
