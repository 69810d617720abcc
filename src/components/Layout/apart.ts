import { Platform, type TextStyle, type ViewStyle } from 'react-native';

const isInBrowser = Platform.OS === 'web';

/**
 * For a text among hundreds of rows that changes with every key: a browser then lays out only this text again, and
 * not the whole page. The text has the style `content` and a fixed height, and stands alone in an element with `box`.
 */
export const apart = {
  box: isInBrowser && ({ display: 'block' } as unknown as ViewStyle),
  content: isInBrowser && ({ display: 'block', contain: 'strict' } as unknown as TextStyle),
};
