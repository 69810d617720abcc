import { Text } from 'react-native';

import { color } from '@/components/theme';

type Props = { children: string; keyWord?: string };

/** A text in which the first occurrence of `keyWord` is coloured. To be used inside of a `Text`. */
export function MarkedText({ children: text, keyWord = '' }: Props) {
  const start = text.indexOf(keyWord);
  if (keyWord === '' || start < 0) return text;
  const end = start + keyWord.length;
  return (
    <>
      {text.slice(0, start)}
      <Text style={{ color: color.primary }}>{text.slice(start, end)}</Text>
      {text.slice(end)}
    </>
  );
}
