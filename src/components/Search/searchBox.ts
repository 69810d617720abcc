import type { ViewStyle } from 'react-native';

import { color, space } from '@/components/theme';

/** The round box around a magnifying glass and what is searched for. */
export const searchBox: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.s,
  height: 40,
  paddingHorizontal: space.m,
  borderRadius: 20,
  backgroundColor: color.white,
};
