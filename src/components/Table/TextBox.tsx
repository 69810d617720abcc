import { View, type StyleProp, type TextStyle, type ViewProps } from 'react-native';

import { CellText } from './CellText';

type Props = Pick<ViewProps, 'role' | 'style' | 'children'> & { textStyle: StyleProp<TextStyle> };

/** A text in the middle of its box. Tables consist of hundreds. */
export function TextBox({ textStyle, children, ...box }: Props) {
  return (
    <View {...box}>
      <CellText style={textStyle}>{children}</CellText>
    </View>
  );
}
