import { View, type ViewProps } from 'react-native';

/** Opens over what follows it in the same view. A screen reader keeps to it meanwhile. */
export function DropDown(view: ViewProps) {
  return <View accessibilityViewIsModal {...view} />;
}
