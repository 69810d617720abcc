import { Platform, type TextStyle, type ViewStyle } from 'react-native';

const isInBrowser = Platform.OS === 'web';

/**
 * For what changes at every key among hundreds of rows: a browser lays out no more than the element with
 * the style `content`. That one has a height of its own, and stands alone in an element with `box`.
 */
export const apart = {
  box: isInBrowser && ({ display: 'block' } as unknown as ViewStyle),
  content: isInBrowser && ({ display: 'block', contain: 'strict' } as unknown as TextStyle),
};
