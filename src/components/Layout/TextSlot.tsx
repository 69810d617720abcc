import { Text, type TextProps } from 'react-native';

/** Takes a text or an element: a text gets the style, an element is drawn as it is. */
export function TextSlot({ children, ...text }: TextProps) {
  const isText = typeof children === 'string' || typeof children === 'number';
  return isText ? <Text {...text}>{children}</Text> : children;
}
