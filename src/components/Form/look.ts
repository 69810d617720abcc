import { StyleSheet } from 'react-native';

import { color, fontSize } from '@/components/theme';

/** What the editors have in common. */
export const look = StyleSheet.create({
  editor: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 48,
  },
  value: {
    flexShrink: 1,
    marginRight: 4,
    fontSize: fontSize.small,
    lineHeight: 20,
    color: color.text,
    textAlign: 'right',
  },
  pale: { color: color.secondary },
});
