import type { StyleProp, ViewStyle } from 'react-native';

/** What `CardPicker` and `ListPicker` need to know of a file, whether it is still on the phone or already uploaded. */
export type ShownFile = {
  id?: string;
  uri?: string;
  url?: string | null;
  filename?: string;
  fileName?: string;
};

export type LookProps = {
  files: ShownFile[];
  onAdd: () => void;
  onRemove: (index: number) => void;
  onPreview: (index: number) => void;
  buttonStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};
