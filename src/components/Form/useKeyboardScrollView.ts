import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** The events of a keyboard that comes and goes. Android has only those that follow. */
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
