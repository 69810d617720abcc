import { Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color } from '@/components/theme';

import { look } from './look';
import type { EditorProps } from './types';
import { useField } from './useField';

/** Shows a date. */
export function Picker({
  name,
  disabled,
  placeholder = '请选择',
  iconName = 'a-tongyongaGrili',
}: EditorProps) {
  const { value } = useField<string>(name);
  return (
    <View style={look.editor}>
      <Text style={[look.value, (!value || disabled) && look.pale]}>{value || placeholder}</Text>
      <Icon name={iconName} size={16} color={color.secondary} />
    </View>
  );
}
