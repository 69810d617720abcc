import { useRef, useState, type ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { FilePicker as createFilePicker } from '@/components/FilePicker/FilePicker';
import type { FormFile } from '@/components/FilePicker/uploads';
import { SwiperModal, type SwiperModalHandle } from '@/components/Image/SwiperModal';
import { ModalPicker } from '@/components/Picker/ModalPicker';

import { CardPicker } from './CardPicker';
import { ListPicker } from './ListPicker';
import { useFiles } from './useFiles';

type Props = Omit<Parameters<typeof createFilePicker>[0], 'onPick'> & {
  /** Thumbnails side by side, or rows with the files' names. */
  mode?: 'card' | 'list';
  /** A list with other content takes the place of the one that is shown. */
  imgList?: FormFile[];
  /**
   * Gets the whole list after every pick and every removal. What was picked is still on its way then:
   * `uploaded` waits for it, and gives ids and addresses.
   */
  onChange?: (files: FormFile[]) => void;
  /** Of cards: how many files there may be. Of rows: how many one pick may take. */
  maxLength?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};

/** Takes pictures or files from the phone, shows them at once and uploads them meanwhile. */
export function ImagePicker({
  mode = 'card',
  imgList,
  onChange,
  maxLength,
  buttonStyle,
  itemStyle,
  ...options
}: Props) {
  const [files, change] = useFiles<FormFile>(imgList, onChange);
  const [isChoosing, setChoosing] = useState(false);
  const gallery = useRef<SwiperModalHandle>(null);
  const { pickerOptions, handlePickerSelect } = createFilePicker({
    ...options,
    maxLength: mode === 'list' ? maxLength : undefined,
    onPick: (picked) => change((current) => [...current, ...picked]),
  });

  const look: ComponentProps<typeof CardPicker> = {
    files,
    onAdd: () => {
      if (pickerOptions.length > 1) setChoosing(true);
      else void handlePickerSelect(pickerOptions.map(({ value }) => value));
    },
    onRemove: (index) => change((current) => current.filter((_, place) => place !== index)),
    onPreview: (index) => gallery.current?.open(index),
    buttonStyle,
    itemStyle,
  };
  const isFull = maxLength !== undefined && files.length >= maxLength;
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
      <SwiperModal ref={gallery} data={files.map(toEntry)} maskClosable />
    </>
  );
}

/** A picked file is shown from the phone. */
const toEntry = (file: FormFile) => ({ url: ('url' in file && file.url) || file.uri });
