import { Text, type TextProps } from 'react-native';

import { text } from '@/components/theme';

/** The name of a page, in its header. */
export function PageTitle({ style, ...title }: TextProps) {
  return <Text role="heading" numberOfLines={1} {...title} style={[text.title, style]} />;
}
