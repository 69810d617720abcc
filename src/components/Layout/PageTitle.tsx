import { Text, type StyleProp, type TextStyle } from 'react-native';

import { text } from '@/components/theme';
import { usePageName } from '@/device/page';

type Props = { children: string | undefined; style?: StyleProp<TextStyle> };

/** The name of a page, in its header. */
export function PageTitle({ children, style }: Props) {
  usePageName(children);
  return (
    <Text role="heading" numberOfLines={1} style={[text.title, style]}>
      {children}
    </Text>
  );
}
