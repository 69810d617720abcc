import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

const [shown, hidden] =
  Platform.OS === 'android'
    ? (['keyboardDidShow', 'keyboardDidHide'] as const)
    : (['keyboardWillShow', 'keyboardWillHide'] as const);

/** Whether a text field may scroll by itself: not while the keyboard is up. */
export function useKeyboardScrollView(): boolean {
  const [mayScroll, setMayScroll] = useState(true);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener(shown, () => setMayScroll(false)),
      Keyboard.addListener(hidden, () => setMayScroll(true)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return mayScroll;
}
