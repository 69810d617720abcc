import { Toast } from '@/components/Toast/Toast';
import { globalStore } from '@/store/globalStore';
import { createPersonalStore } from '@/store/personal';

import { afterAbsence } from './afterAbsence';

/** How many acts have been started, each by a tap. */
let acts = 0;
/** How many of them haven't ended. */
let running = 0;
/** How many changes the platform has made since the app started. */
let changes = 0;
const inFront = new Set<(act: number) => void>();

/** A change whose reply was lost: it may have been made. The person is told so by a dialog. */
export class LostReply extends Error {}

/** The names of such changes, until somebody has read of them. */
export const lostReplies = createPersonalStore<{ names: string[] }>(() => ({ names: [] }));

export function loseReply(name: string): LostReply {
  countChange();
  lostReplies.setState(({ names }) => ({ names: [...new Set([...names, name])] }));
  // Whatever is in front may show what was changed.
  inFront.forEach((tell) => tell(0));
  return new LostReply(name);
}

export const countChange = () => {
  changes += 1;
};

export const changesSoFar = () => changes;

/**
 * Says that the screen may be out of date because it couldn't be loaded again. After a change, people first
 * read how that has ended: a broken connection, told at once, would sound as if it had failed.
 */
export function tellStale(): null {
  setTimeout(() => {
    // The session may have ended: the sign-in page shows nothing of the kind.
    if (globalStore.getState().token) Toast('刷新失败，显示的可能不是最新内容');
  }, 2000);
  return null;
}

/** Something that a person has started hasn't ended yet. */
export const isActing = () => running > 0;

/** Begins what a person has started. The function that this returns ends it. */
export function beginAct(): () => void {
  acts += 1;
  running += 1;
  const act = acts;
  const before = changes;
  return () => {
    running -= 1;
    if (changes !== before) inFront.forEach((tell) => tell(act));
  };
}

/**
 * To be called when a screen comes to the front and loads what it shows. It asks again when a change that was
 * started earlier ends only then, and when the app was aside for more than a minute. Returns the function that
 * ends this, for when the screen is left.
 */
export function whileInFront(askAgain: () => void): () => void {
  const earlier = acts;
  let timer: ReturnType<typeof setTimeout>;
  const tell = (act: number) => {
    if (act > earlier) return;
    // One tap may end in several steps at once.
    clearTimeout(timer);
    timer = setTimeout(askAgain);
  };
  inFront.add(tell);
  const endAbsence = afterAbsence(askAgain);
  return () => {
    inFront.delete(tell);
    clearTimeout(timer);
    endAbsence();
  };
}
