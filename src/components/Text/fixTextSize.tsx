import { Text, type TextProps } from 'react-native';

/**
 * From here on every text keeps the size that its screen was laid out for, whatever size the phone is
 * set to. React knows no default props for function components, so this puts a `Text` of ours in the
 * place of React Native's own. Call it before anything is drawn.
 */
export function fixTextSize(): void {
  const ScaledText = Text;
  function FixedText(props: TextProps) {
    return <ScaledText allowFontScaling={false} {...props} />;
  }
  // An import may give a copy of the module; `require` gives the module itself.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  Object.defineProperty(require('react-native'), 'Text', { get: () => FixedText });
}
