import type { FormFile } from '@/components/FilePicker/uploads';
import { PictureGrid } from '@/components/Image/PictureGrid';
import { ImagePicker } from '@/components/ImagePicker/ImagePicker';

import type { EditorProps } from './types';
import { useField } from './useField';

/**
 * The field holds the pictures from the moment in which they are picked, though they are still on
 * their way: a submit sends what `uploaded` makes of them.
 */
export function Pictures({ name, disabled, pictureComponents }: EditorProps) {
  const { value, setValue } = useField<FormFile[]>(name);
  const files = value ?? [];
  if (disabled) {
    return <PictureGrid data={files.flatMap((file) => ('url' in file && file.url) || [])} />;
  }
  return <ImagePicker imgList={files} onChange={setValue} {...pictureComponents} />;
}
