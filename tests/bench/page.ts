import type { CDPSession, Page } from '@playwright/test';

const sum = (list: number[]) => list.reduce((a, b) => a + b, 0);

type TraceEvent = {
  name: string;
  pid: number;
  tid: number;
  /** CPU time in microseconds: what other programs on the machine take does not count. */
  tdur?: number;
  args: { name?: string };
};

/** The CPU time, in milliseconds, that the page's main thread spends while something is done. */
export async function cpuTime(cdp: CDPSession, action: () => Promise<unknown>): Promise<number> {
  const tasks = new Map<string, number[]>();
  const mains: string[] = [];
  const keep = ({ value }: { value: object[] }) => {
    for (const { name, pid, tid, args, tdur = 0 } of value as TraceEvent[]) {
      const thread = `${pid}/${tid}`;
      if (name === 'RunTask') tasks.set(thread, [...(tasks.get(thread) ?? []), tdur / 1000]);
      if (name === 'thread_name' && args.name === 'CrRendererMain') mains.push(thread);
    }
  };
  cdp.on('Tracing.dataCollected', keep);
  await cdp.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      includedCategories: ['devtools.timeline', 'disabled-by-default-devtools.timeline'],
      excludedCategories: ['*'],
    },
  });
  await action();
  const complete = new Promise((done) => cdp.once('Tracing.tracingComplete', done));
  await cdp.send('Tracing.end');
  await complete;
  cdp.off('Tracing.dataCollected', keep);
  return Math.max(...mains.map((thread) => sum(tasks.get(thread) ?? [])));
}

/** Scrolls a list by many screens. Gives the longest time between two frames, in milliseconds. */
export async function longestFrame(
  page: Page,
  cdp: CDPSession,
  list: string,
  direction: 'up' | 'down' = 'down',
): Promise<number> {
  const box = await page.locator(list).first().boundingBox();
  if (!box) throw new Error(`${list} is not on the screen`);
  await page.evaluate(() => {
    const frames: number[] = [];
    let last = performance.now();
    const step = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(step);
    };
    requestAnimationFrame(step);
    Object.assign(window, { frames });
  });
  await cdp.send('Input.synthesizeScrollGesture', {
    x: box.x + box.width / 2,
    y: box.y + box.height / 2,
    yDistance: box.height * (direction === 'up' ? 50 : -50),
    speed: 4000,
    gestureSourceType: 'mouse',
  });
  return page.evaluate(() => Math.max(...(window as unknown as { frames: number[] }).frames));
}

/** What moves although nobody can see it, by the text of its page. */
export const movingUnseen = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const isSeen = (element: Element) => {
      const { top, bottom, left, right } = element.getBoundingClientRect();
      const isInWindow = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
      return isInWindow && element.checkVisibility({ visibilityProperty: true });
    };
    return document
      .getAnimations()
      .filter(({ playState }) => playState === 'running')
      .map(({ effect }) => (effect as KeyframeEffect).target!)
      .filter((element) => !isSeen(element))
      .map((element) => element.closest('[role=tabpanel], [role=main]')?.textContent ?? '');
  });
