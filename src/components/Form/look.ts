import { StyleSheet } from 'react-native';

import { color, text } from '@/components/theme';

/** What the editors have in common. */
export const look = StyleSheet.create({
  editor: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 48,
  },
  value: {
    ...text.small,
    flexShrink: 1,
    marginRight: 4,
    textAlign: 'right',
  },
  pale: { color: color.secondary },
});
