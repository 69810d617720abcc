import { useRef, type ComponentType } from 'react';
import { DeviceEventEmitter, StyleSheet, View, type TextInputProps } from 'react-native';

/** Where a focused input stands on the screen. */
export type InputMeasure = { pageY: number; height: number };

export const emitter = DeviceEventEmitter;
export const EMIT_INPUT_MEASURE_INFO = 'EMIT_INPUT_MEASURE_INFO';

/** Makes an input that `KeyboardAvoidingScrollView` lifts above the keyboard. */
export function createTextInput<Props extends Pick<TextInputProps, 'style' | 'value'>>(
  Input: ComponentType<Props & Pick<TextInputProps, 'onFocus'>>,
) {
  return function MeasuredTextInput(props: Props) {
    const frame = useRef<View>(null);
    const measure = () => {
      frame.current?.measureInWindow((_x, pageY, _width, height) => {
        if (height) emitter.emit(EMIT_INPUT_MEASURE_INFO, { pageY, height } satisfies InputMeasure);
      });
    };
    return (
      <View
        ref={frame}
        collapsable={false}
        style={{ height: StyleSheet.flatten(props.style)?.height }}
      >
        <Input {...props} onFocus={measure} />
      </View>
    );
  };
}
