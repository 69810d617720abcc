import { Platform } from 'react-native';

/** Tells screen readers whether a button stays pressed. On a phone it is one that is selected. */
export const pressedIf = (isPressed: boolean) =>
  Platform.OS === 'web' ? { 'aria-pressed': isPressed } : { 'aria-selected': isPressed };
