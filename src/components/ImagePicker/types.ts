import type { StyleProp, ViewStyle } from 'react-native';

/** What a picker reads of the files that its owner gives it. */
export type PickerFile = {
  id?: string;
  /** The picture in the list: of a file just uploaded, the one on the phone. */
  uri?: string;
  /** The picture on the whole screen. */
  url?: string;
  filename?: string;
  fileName?: string;
};

export type LookProps = {
  files: PickerFile[];
  onAdd: () => void;
  onRemove: (file: PickerFile) => void;
  onPreview: (index: number) => void;
  buttonStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};
