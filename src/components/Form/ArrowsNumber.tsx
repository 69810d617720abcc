import { clamp } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { Toast } from '@/components/Toast/Toast';
import { color, radius } from '@/components/theme';

import { NumberField } from './NumberField';
import type { EditorProps } from './types';
import { useField } from './useField';

export function ArrowsNumber({ itemStyle, ...editor }: EditorProps) {
  const { name, title = '', disabled, numberComponents } = editor;
  const { value, setValue } = useField<number | string>(name);
  const count = Number(value) || 0;
  const max = numberComponents?.max || Infinity;

  const add = (step: number) => {
    const next = Number((count + step).toFixed(10)); // 1.1 - 1 is a little more than 0.1.
    setValue(clamp(next, 0, max));
  };
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label={`${title}减少`}
        disabled={disabled}
        onPress={() => (count === 0 ? Toast.info('不能减少了') : add(-1))}
        style={[styles.touch, styles.left]}
      >
        <View style={[styles.button, styles.minus]}>
          <Icon name="a-" size={12} color={count === 0 ? '#d1d6e8' : '#14151f'} />
        </View>
      </Pressable>
      <NumberField
        {...editor}
        containerStyle={styles.square}
        itemStyle={[styles.input, itemStyle]}
      />
      <Pressable
        role="button"
        aria-label={`${title}增加`}
        disabled={disabled}
        onPress={() => add(1)}
        style={[styles.touch, styles.right]}
      >
        <View style={[styles.button, styles.plus]}>
          <Icon name="a-tongyonga0xinzeng" size={12} color={count < max ? '#14151f' : '#d1d6e8'} />
        </View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  // 44 points for the finger around a button of 24.
  touch: { paddingVertical: 10, marginVertical: -10 },
  left: { paddingLeft: 20, marginLeft: -20 },
  right: { paddingRight: 20, marginRight: -20 },
  button: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.border,
    backgroundColor: color.white,
  },
  minus: { borderRightWidth: 0, borderTopLeftRadius: radius.m, borderBottomLeftRadius: radius.m },
  plus: { borderLeftWidth: 0, borderTopRightRadius: radius.m, borderBottomRightRadius: radius.m },
  square: { borderRadius: 0 },
  input: {
    width: 50,
    height: 24,
    borderWidth: 1,
    borderColor: color.border,
    backgroundColor: color.white,
  },
});
