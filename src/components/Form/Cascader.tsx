import { Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color } from '@/components/theme';

import { look } from './look';
import type { EditorProps } from './types';
import { useField } from './useField';

/** Shows the options chosen level by level. */
export function Cascader({ name, disabled, placeholder = '请选择' }: EditorProps) {
  const { value } = useField<{ label: string }[]>(name);
  const isEmpty = !value?.length;
  return (
    <View style={look.editor}>
      <Text style={[look.value, (isEmpty || disabled) && look.pale]}>
        {isEmpty ? placeholder : value.map(({ label }) => label).join('  /  ')}
      </Text>
      <Icon name="youlayou" size={16} color={color.secondary} />
    </View>
  );
}
