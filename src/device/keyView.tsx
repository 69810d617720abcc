import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  ref?: Ref<View>;
  /** What each key does, by its name: "ArrowUp". */
  keys: Record<string, () => void>;
};

/** A control that answers to keys of its own, and is one tab stop. Phones have no keys. */
export function KeyView({ keys: _keys, ...view }: Props) {
  return <View {...view} />;
}
