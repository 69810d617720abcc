import { isBackAwaited, tellBack } from './backPresses';

type Page = { path: string; state: unknown };

const { history, location } = window;

/** The place of the shown page. Each entry of the browser's history holds its own. */
let index: number = history.state?.place ?? 0;
/** The lowest place that was shown since the page was loaded. */
let first = index;
/** By place. After a reload the earlier ones are missing: the router reads their addresses. */
const pages: Page[] = [];

let tellRouter: (() => void) | undefined;
/** The step that the router is taking by itself. */
let step: { end: () => void; interrupt: () => void } | undefined;

/**
 * Takes the place of the router's own memory of the browser's history, which loses count when somebody
 * goes back and forward, and then builds pages anew.
 *
 * It also keeps the back button for what is open above a page. A page can't hold that button back and only
 * hears of it afterwards: so it steps forward again, and the router hears of neither step. Nothing is added
 * to the history for a sheet, so nothing is left behind that a later press would have to pass.
 */
export const routerHistory = {
  get index() {
    return index;
  },
  get: (place: number): Page | undefined => pages[place],
  /** With -1, the router goes back by one entry for each page that it has closed. */
  backIndex: () => -1,
  push({ path, state }: Page) {
    step?.interrupt();
    const below = address();
    index += 1;
    history.pushState({ place: index, below }, '', path);
    pages.length = index;
    pages[index] = { path: address(), state };
  },
  replace({ path, state }: Page) {
    step?.interrupt();
    const { below = '' } = history.state ?? {};
    const isBelow = nameOf(path) === nameOf(below) && nameOf(path) !== location.pathname;
    if (isBelow && pages[index] && !pages[index - 1]) {
      // After a reload the router doesn't know the page below, and leads back to it by replacing this one,
      // perhaps with other parameters. Its first call for a page doesn't mean that: it may give the tabs the
      // address of the first of them.
      first = Math.min(first, index - 1);
      pages.length = index;
      pages[index - 1] = { path, state };
      void routerHistory
        .go(-1)
        ?.then(() => history.replaceState(history.state, '', path))
        .catch(() => {});
      return;
    }
    history.replaceState({ place: index, below }, '', path);
    pages[index] = { path: address(), state };
  },
  go(steps: number): Promise<void> | undefined {
    step?.interrupt();
    const place = Math.max(index + steps, first);
    if (place === index) return;
    return new Promise((resolve, reject) => {
      const finish = (settle: () => void) => () => {
        clearTimeout(timer);
        step = undefined;
        settle();
      };
      step = { end: finish(resolve), interrupt: finish(reject) };
      // The browser doesn't report that there is no such entry.
      const timer = setTimeout(step.end, 1000);
      history.go(place - index);
    });
  },
  listen(listener: () => void) {
    tellRouter = listener;
    return () => {
      tellRouter = undefined;
    };
  },
};

function moveTo(place: number) {
  index = place;
  first = Math.min(first, place);
}

const nameOf = (path: string) => path.split(/[?#]/)[0];

const address = () => location.pathname + location.search + location.hash;

let isReturning = false;

window.addEventListener('popstate', ({ state }) => {
  const place: number = state?.place ?? index;
  if (step) {
    moveTo(place);
    step.end();
  } else if (isReturning && place === index) {
    isReturning = false;
    tellBack();
  } else if (isReturning || (place < index && isBackAwaited())) {
    isReturning = true;
    history.go(index - place);
  } else if (place < 0) {
    passGround();
  } else {
    // After a reload the router has no state of an earlier page, and builds that page alone from its address. The
    // states of the later pages don't contain it, so they are forgotten.
    if (place < index && !pages[place]) pages.length = 0;
    moveTo(place);
    tellRouter?.();
  }
});

let hasGround = false;

/**
 * From the first page a step back would leave the app before it hears of it, so another entry is laid
 * below. Browsers pass over those that were added without a press.
 */
function layGround() {
  if (index > 0 || hasGround) return;
  hasGround = true;
  history.replaceState({ place: -1 }, '');
  history.pushState({ place: 0 }, '');
}
window.addEventListener('click', layGround, true);
window.addEventListener('keydown', layGround, true);

/**
 * Somebody went back from the first page, and leaves the app. If nothing was open before it, they stay: the entry
 * that was laid below is the first page then.
 */
function passGround() {
  const isLeaving = index === 0;
  hasGround = false;
  moveTo(0);
  history.replaceState({ place: 0 }, '', pages[0]?.path);
  if (isLeaving) history.go(-1);
  else tellRouter?.();
}
