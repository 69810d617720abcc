import { execFileSync, spawnSync } from 'node:child_process';

import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';

import { startGateway } from '../../gateway/gateway';
import { enterAs } from '../fixtures';
import { cpuTime, longestFrame } from './page';

/** What is measured on a page, in milliseconds. */
type Measure = (page: Page, cdp: CDPSession, url: string) => Promise<number>;

type Comparison = {
  name: string;
  measure: Measure;
  /** The least that it can cost, and ours: a build and a path of it. */
  least: [dist: string, path: string];
  ours: [dist: string, path: string];
  /** How ours is measured, if not in the same way. */
  measureOurs?: Measure;
  limit: number;
};

const runs = 5;
const builds = {
  'dist-bench': 'tests/bench/empty/app',
  dist: 'src/app',
  'dist-kit': 'tests/kit/app',
};

/** Until the first element with that test id is drawn. */
const startTo =
  (testId: string): Measure =>
  async (page, cdp, url) => {
    await page.addInitScript((selector) => {
      const drawn = new Promise<void>((done) => {
        const look = () => {
          if (document.querySelector(selector)?.clientHeight) setTimeout(done);
          else requestAnimationFrame(look);
        };
        look();
      });
      Object.assign(window, { drawn });
    }, `[data-testid=${testId}]`);
    return cpuTime(cdp, async () => {
      await page.goto(url, { waitUntil: 'commit' });
      // Playwright's own ways of waiting would work in the page, and count.
      await cdp.send('Runtime.evaluate', { expression: 'drawn', awaitPromise: true });
    });
  };

const key: Measure = async (page, cdp, url) => {
  await page.goto(url);
  await page.getByTestId('field').first().tap();
  await page.waitForTimeout(500);
  const text = '1234567890';
  const total = await cpuTime(cdp, async () => {
    for (const digit of text) {
      await page.keyboard.press(digit);
      await page.waitForTimeout(100);
    }
  });
  return total / text.length;
};

const scroll: Measure = async (page, cdp, url) => {
  await page.goto(url);
  await page.getByTestId('row').first().waitFor();
  return longestFrame(page, cdp, '[data-testid=list]');
};

const readBack: Measure = async (page, cdp, url) => {
  // All messages at once, as if somebody had read back to the first of them before.
  await page.route('**/instant-message/history*', (route) =>
    route.continue({ url: route.request().url().replace('count=10', 'count=2000') }),
  );
  await page.goto(url);
  await page.getByRole('button', { name: '大货跟进群' }).tap();
  await page.getByTestId('message').first().waitFor();
  return longestFrame(page, cdp, '[data-testid=messages]', 'up');
};

const comparisons: Comparison[] = [
  {
    name: 'Start to the signed-in home, CPU',
    measure: startTo('home'),
    least: ['dist-bench', '/'],
    measureOurs: startTo('session'),
    ours: ['dist', '/'],
    limit: 1.5,
  },
  {
    name: 'A key typed into a form of 60 rows, CPU',
    measure: key,
    least: ['dist-kit', '/input'],
    ours: ['dist-kit', '/form60'],
    limit: 2.5,
  },
  {
    name: 'A key typed into one of 600 quantities, beside one of 60, CPU',
    measure: key,
    least: ['dist-kit', '/quantities?count=60'],
    ours: ['dist-kit', '/quantities?count=600'],
    limit: 1.5,
  },
  {
    name: 'Longest frame while 5,000 rows are scrolled',
    measure: scroll,
    least: ['dist-kit', '/plainList'],
    ours: ['dist-kit', '/list'],
    limit: 1.3,
  },
  {
    name: 'Longest frame while a conversation of 2,000 messages is read back, beside a list',
    measure: scroll,
    measureOurs: readBack,
    least: ['dist-kit', '/list'],
    ours: ['dist', '/'],
    limit: 1.3,
  },
];

async function once(browser: Browser, [dist, path]: [string, string], measure: Measure) {
  const platform = await startGateway({ dist });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  await enterAs(page, 'linxiao');
  // tsx names the functions that are sent to the page by this.
  await page.addInitScript('globalThis.__name = (named) => named');
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const result = await measure(page, cdp, platform.url + path);
  await context.close();
  await platform.close();
  return result;
}

const median = (list: number[]) => [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)];

for (const [dist, root] of Object.entries(builds)) {
  const isPlain = dist === 'dist-bench';
  const env = { ...process.env, APP_ROOT: root, ...(isPlain && { PLAIN_BUILD: '1' }) };
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', dist], { env });
}
const found = spawnSync('which', ['chromium-headless-shell', 'chromium'], { encoding: 'utf8' });
const executablePath = process.env.CHROMIUM || found.stdout?.split('\n')[0] || undefined;
const browser = await chromium.launch({
  executablePath,
  // Else many functions are parsed twice, only because somebody measures.
  args: ['--js-flags=--no-enable-lazy-source-positions'],
});
for (const { name, measure, measureOurs = measure, least, ours, limit } of comparisons) {
  const pairs: [number, number][] = [];
  for (let run = 0; run < runs; run += 1) {
    // Side by side, so that a busy machine slows both.
    pairs.push([await once(browser, least, measure), await once(browser, ours, measureOurs)]);
  }
  const ratio = median(pairs.map(([a, b]) => b / a));
  const [a, b] = [0, 1].map((side) => median(pairs.map((pair) => pair[side])).toFixed(1));
  const verdict = ratio <= limit ? 'ok' : 'too much';
  console.log(`${name}: ${b} ms, ${ratio.toFixed(2)} times ${a} ms (at most ${limit}): ${verdict}`);
}
await browser.close();
