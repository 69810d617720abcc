import type * as phone from './back';

const waiting: (() => void)[] = [];

/** A browser's own back button leaves the page; Escape is the key that closes what is on top. */
export const onBack: typeof phone.onBack = (act) => {
  // Before the text field that has the focus: it keeps the key to itself.
  if (waiting.length === 0) document.addEventListener('keydown', closeTopmost, true);
  waiting.push(act);
  return () => {
    waiting.splice(waiting.lastIndexOf(act), 1);
    if (waiting.length === 0) document.removeEventListener('keydown', closeTopmost, true);
  };
};

function closeTopmost(event: KeyboardEvent) {
  // Escape also ends the input of a Chinese character.
  if (event.key === 'Escape' && !event.isComposing) waiting.at(-1)?.();
}
