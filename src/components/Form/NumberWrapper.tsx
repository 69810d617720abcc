import { View } from 'react-native';

import { look } from './look';
import { NumberField } from './NumberField';
import type { EditorProps } from './types';

export function NumberWrapper({ placeholder = '请输入', ...editor }: EditorProps) {
  return (
    <View style={look.editor}>
      <NumberField placeholder={placeholder} {...editor} />
    </View>
  );
}
