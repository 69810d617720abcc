import type * as phone from './back';

const waiting: (() => void)[] = [];

/** A browser's own back button leaves the page; Escape is the key that closes what is on top. */
export const onBack: typeof phone.onBack = (act) => {
  if (waiting.length === 0) document.addEventListener('keydown', closeTopmost);
  waiting.push(act);
  return () => {
    waiting.splice(waiting.lastIndexOf(act), 1);
    if (waiting.length === 0) document.removeEventListener('keydown', closeTopmost);
  };
};

function closeTopmost(event: KeyboardEvent) {
  if (event.key === 'Escape') waiting.at(-1)?.();
}
