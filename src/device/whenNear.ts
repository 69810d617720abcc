import type { View } from 'react-native';

/**
 * Acts as soon as the view is seen, or is about to be. Phones act at once: they draw beside the thread
 * that scrolls, and nothing tells them where a view is.
 */
export function whenNear(_view: View, act: () => void): () => void {
  act();
  return () => {};
}
