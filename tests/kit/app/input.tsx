import { useState } from 'react';
import { TextInput } from 'react-native';

/** One input by itself, to measure what a key costs at least. */
export default function Input() {
  const [text, setText] = useState('');
  return <TextInput testID="field" placeholder="请输入" value={text} onChangeText={setText} />;
}
