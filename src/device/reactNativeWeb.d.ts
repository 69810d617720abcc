declare module 'react-native-web' {
  import type { ReactElement } from 'react';
  import type { StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native';

  /** An element of the browser that takes the styles and roles of React Native. */
  export function unstable_createElement(
    element: string,
    props: Omit<ViewProps, 'style'> & { style?: StyleProp<TextStyle | ViewStyle> },
  ): ReactElement;
}
