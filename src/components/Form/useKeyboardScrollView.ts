import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** What a phone calls the keyboard's coming and going: Android tells only afterwards. */
export const [keyboardShows, keyboardHides] =
  Platform.OS === 'android'
    ? (['keyboardDidShow', 'keyboardDidHide'] as const)
    : (['keyboardWillShow', 'keyboardWillHide'] as const);

/** Whether a text field may scroll by itself: not while the keyboard is up. */
export function useKeyboardScrollView(): boolean {
  const [mayScroll, setMayScroll] = useState(true);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(keyboardShows, () => setMayScroll(false)),
      Keyboard.addListener(keyboardHides, () => setMayScroll(true)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return mayScroll;
}
