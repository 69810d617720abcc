import { useRef, useState, type ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { FilePicker as createFilePicker } from '@/components/FilePicker/FilePicker';
import type { UploadedFile } from '@/components/FilePicker/OSSClient';
import { SwiperModal, type SwiperModalHandle } from '@/components/Image/SwiperModal';
import { ModalPicker } from '@/components/Picker/ModalPicker';

import { CardPicker } from './CardPicker';
import { ListPicker } from './ListPicker';
import type { PickerFile } from './types';
import { useFiles } from './useFiles';

type Props<File extends PickerFile> = Omit<Parameters<typeof createFilePicker>[0], 'onChange'> & {
  /** Thumbnails side by side, or rows with the files' names. */
  mode?: 'card' | 'list';
  /** A new list takes the place of the one that is shown. */
  imgList?: File[];
  /** Gets the whole list after every upload and every removal. */
  onChange?: (files: (File | UploadedFile)[]) => void;
  /** Of cards: how many files `imgList` may hold. Of rows: how many one pick may take. */
  maxLength?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};

/** Takes pictures or files from the phone. They are uploaded at once, and listed when they are. */
export function ImagePicker<File extends PickerFile = UploadedFile>({
  mode = 'card',
  imgList,
  onChange,
  maxLength,
  buttonStyle,
  itemStyle,
  ...options
}: Props<File>) {
  const [files, change] = useFiles<File | UploadedFile>(imgList, onChange);
  const [isChoosing, setChoosing] = useState(false);
  const gallery = useRef<SwiperModalHandle>(null);
  const { pickerOptions, handlePickerSelect } = createFilePicker({
    ...options,
    maxLength: mode === 'list' ? maxLength : undefined,
    onChange: (uploaded) => change((current) => [...current, ...uploaded]),
  });

  const look: ComponentProps<typeof CardPicker> = {
    files,
    onAdd: () => {
      if (pickerOptions.length > 1) setChoosing(true);
      else void handlePickerSelect(pickerOptions.map(({ value }) => value));
    },
    onRemove: (file) => change((current) => current.filter((other) => other !== file)),
    onPreview: (index) => gallery.current?.open(index),
    buttonStyle,
    itemStyle,
  };
  const isFull = Boolean(maxLength && imgList && imgList.length >= maxLength);
  return (
    <>
      {mode === 'list' ? <ListPicker {...look} /> : <CardPicker {...look} isFull={isFull} />}
      <ModalPicker
        title="请选择方式"
        visible={isChoosing}
        onClose={setChoosing}
        options={pickerOptions}
        onOk={handlePickerSelect}
      />
      <SwiperModal ref={gallery} data={files} maskClosable />
    </>
  );
}
