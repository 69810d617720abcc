import type { StyleProp, ViewStyle } from 'react-native';

/** What the two looks read of a file, wherever it is. */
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
