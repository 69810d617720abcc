import { View } from 'react-native';

import { look } from './look';
import { NumberInput } from './NumberInput';
import type { EditorProps } from './types';

export function NumberWrapper({ placeholder = '请输入', ...editor }: EditorProps) {
  return (
    <View style={look.editor}>
      <NumberInput placeholder={placeholder} {...editor} />
    </View>
  );
}
