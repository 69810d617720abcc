import { Platform } from 'react-native';

import {
  pickDocuments,
  pickFromAlbum,
  takePhoto,
  type MediaOptions,
  type PickedFile,
} from '@/device/pickers';
import type { Option } from '@/services/types';

import { startUploads } from './uploads';

export const PickerType = { CAMERA: 'camera', ALBUM: 'album', FILE: 'file' } as const;
type Source = (typeof PickerType)[keyof typeof PickerType];

const sources: Option<Source>[] = [
  { label: '相册', value: PickerType.ALBUM },
  { label: '拍照', value: PickerType.CAMERA },
  { label: '文件', value: PickerType.FILE },
];

/** The `MediaOptions` go to the album and the camera. */
type Props = MediaOptions & {
  type?: Source[];
  /** Where the files are kept in the object storage. */
  folder?: string;
  uploadType?: 'single' | 'multiple';
  maxLength?: number;
  /** Gets the picked files at once, when their upload has begun: `uploaded` waits for its end. */
  onPick: (files: PickedFile[]) => void;
};

/** Offers the ways to pick files, and uploads what is picked. */
export function FilePicker({
  type = [PickerType.ALBUM],
  folder,
  uploadType = 'single',
  maxLength,
  onPick,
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
      startUploads(files, folder);
      onPick(files);
    },
  };
}
