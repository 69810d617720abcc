import type { InputMeasure } from './textInput';

/**
 * How far the content has to go up for the focused input to stand on the keyboard. The input was
 * measured while the content was already lifted by `current`.
 */
export function liftFor(input: InputMeasure, current: number, keyboardTop: number): number {
  const top = input.pageY + current;
  return keyboardTop < top ? top - keyboardTop + input.height : 0;
}
