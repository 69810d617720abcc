import { execFileSync, spawnSync } from 'node:child_process';

import { chromium, type CDPSession, type Locator, type Page } from '@playwright/test';

import { widestPrenatalCheckId } from '../../gateway/data/otherQc';
import { widestCheckId } from '../../gateway/data/productQc';
import { id } from '../../gateway/data/sample';
import { linesOf, purchaseOrders } from '../../gateway/data/purchaseOrders';
import { hardStyles } from '../../gateway/data/styles';
import { startGateway } from '../../gateway/gateway';
import { enterAs } from '../fixtures';
import { screens } from '../screens';
import { cpuTime, longestFrame, movingUnseen } from './page';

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
  /** Who opens ours, if not the brand. */
  userName?: string;
  limit: number;
};

const runs = 5;
/** Where the builds go, so that two people can measure on one machine. */
const dist = process.env.DIST ?? 'dist';
const app = dist;
const kit = `${dist}-kit`;
/** What ours is compared with: the least that an app can be, and the plainest with pages of tabs. */
const empty = `${dist}-empty`;
const tabs = `${dist}-tabs`;
const builds = {
  [empty]: 'tests/bench/empty/app',
  [tabs]: 'tests/bench/tabs/app',
  [app]: 'src/app',
  [kit]: 'tests/kit/app',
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

/** A key that is typed into a field of the page, once the page has come to it. */
const keyIn =
  (find: (page: Page) => Promise<Locator>): Measure =>
  async (page, cdp, url) => {
    await page.goto(url);
    const field = await find(page);
    await field.tap();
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

const key = keyIn(async (page) => page.getByRole('textbox').first());

const keyOfQuantity = keyIn(async (page) => {
  await page.getByRole('tab', { name: '质检详情' }).tap();
  await page.getByTestId('quantity').nth(59).waitFor();
  return page.getByRole('textbox', { name: '质检数', exact: true }).first();
});

const keyOfPieces = keyIn(async (page) => {
  await page.getByRole('button', { name: '质检统计' }).tap();
  const pieces = page.getByPlaceholder('质检数');
  await pieces.nth(59).waitFor();
  return pieces.first();
});

const keyOfReport = keyIn(async (page) => {
  const pieces = page.getByPlaceholder('请输入');
  await pieces.nth(59).waitFor();
  return pieces.first();
});

const widestLine = linesOf(purchaseOrders()).find(
  ({ line }) => line.style.code === hardStyles.manySkus,
)!;

const scroll: Measure = async (page, cdp, url) => {
  await page.goto(url);
  await page.getByTestId('row').first().waitFor();
  return longestFrame(page, cdp, '[data-testid=list]');
};

const scrollOrders: Measure = async (page, cdp, url) => {
  // As many as anybody scrolls through, all in production: their cards are the largest.
  await page.route('**/receive-order-center/query', async (route) => {
    const { pageIndex, pageSize } = route.request().postDataJSON();
    const response = await route.fetch({ postData: { pageIndex: 1, pageSize, status: 2 } });
    const { data, ...body } = await response.json();
    const { items } = data.pageList;
    const rows = Array.from({ length: pageSize }, (_, row) => ({
      ...items[row % items.length],
      id: `${pageIndex} ${row}`,
    }));
    const pageList = { items: rows, hasNextPage: true };
    await route.fulfill({ response, json: { ...body, data: { ...data, pageList } } });
  });
  await page.goto(url);
  await page.getByTestId('list').waitFor();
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

const lengthenStatement = (page: Page) =>
  page.route('**/financial-reconciliation/financial-reconciliation?*', async (route) => {
    const response = await route.fetch();
    const body = await response.json();
    const [order] = body.data.financialReconciliationSubs;
    const count = Math.ceil(500 / order.financialReconciliationSkuList.length);
    body.data.financialReconciliationSubs = Array(count).fill(order);
    await route.fulfill({ response, json: body });
  });

const scrollStatement: Measure = async (page, cdp, url) => {
  await lengthenStatement(page);
  await page.goto(url);
  await page.getByRole('table').first().waitFor();
  return longestFrame(page, cdp, '[data-testid=lines]');
};

/** A tap on the first element, until the second is there and the page is quiet again. */
const open =
  (target: string, opened: string): Measure =>
  async (page, cdp, url) => {
    await page.goto(url);
    const { x, y } = (await page.locator(target).first().boundingBox())!;
    // The first press of all does more than open a page.
    await page.keyboard.press('Shift');
    await page.waitForTimeout(2000);
    const total = await cpuTime(cdp, async () => {
      await page.touchscreen.tap(x + 5, y + 5);
      // To look for something meanwhile would count.
      await page.waitForTimeout(1500);
    });
    await page.locator(opened).first().waitFor();
    return total;
  };

const openStatement: Measure = async (page, cdp, url) => {
  await lengthenStatement(page);
  return open('text=对账单号', 'role=table')(page, cdp, url);
};

const comparisons: Comparison[] = [
  {
    name: 'Start to the signed-in home, CPU',
    measure: startTo('home'),
    least: [empty, '/'],
    measureOurs: startTo('session'),
    ours: [app, '/'],
    limit: 1.7,
  },
  {
    name: 'A key typed into a form of 60 rows, CPU',
    measure: key,
    least: [kit, '/input'],
    ours: [kit, '/form60'],
    limit: 2.5,
  },
  {
    name: 'A key typed into one of 600 quantities, beside one of 60, CPU',
    measure: key,
    least: [kit, '/quantities?count=60'],
    ours: [kit, '/quantities?count=600'],
    // A browser looks at each of them before it paints.
    limit: 2.4,
  },
  {
    name: 'A key typed into the quantities of 60 SKUs, CPU',
    measure: key,
    measureOurs: keyOfQuantity,
    least: [kit, '/input'],
    ours: [app, `/finishProduct/edit/${widestCheckId}?type=edit`],
    limit: 2.5,
  },
  {
    name: 'A key typed into the pieces of 60 SKUs of a sample, CPU',
    measure: key,
    measureOurs: keyOfPieces,
    least: [kit, '/input'],
    ours: [app, `/prenatalQualityCheck/edit?type=edit&id=${widestPrenatalCheckId}&status=1`],
    limit: 2.5,
  },
  {
    name: 'A key typed into a report on 60 SKUs in production, CPU',
    measure: key,
    measureOurs: keyOfReport,
    least: [kit, '/input'],
    ours: [app, `/oms/followOrder/progress/0?fid=${widestLine.id}`],
    limit: 2.5,
  },
  {
    name: 'Longest frame while 5,000 rows are scrolled',
    measure: scroll,
    least: [kit, '/plainList'],
    ours: [kit, '/list'],
    limit: 1.3,
  },
  {
    name: 'Longest frame while orders are scrolled with all their nodes, beside a list',
    measure: scroll,
    measureOurs: scrollOrders,
    least: [kit, '/list'],
    ours: [app, '/oms/takeOrder'],
    limit: 1.7,
  },
  {
    name: 'Longest frame while a conversation of 2,000 messages is read back, beside a list',
    measure: scroll,
    measureOurs: readBack,
    least: [kit, '/list'],
    ours: [app, '/'],
    limit: 1.3,
  },
  {
    name: 'Longest frame while a statement of 500 lines is scrolled, beside a list',
    measure: scroll,
    measureOurs: scrollStatement,
    least: [kit, '/list'],
    ours: [app, `/oms/financialReconciliation/detail?id=${id('statement', 0)}`],
    userName: 'chenguodong',
    limit: 1.3,
  },
  {
    name: 'Opening a proofing order, CPU',
    measure: open('[data-testid=row]', '[data-testid=opened]'),
    measureOurs: open('text=/^DY/', 'text=打样指示'),
    least: [tabs, '/'],
    ours: [app, '/proofing'],
    limit: 1.9,
  },
  {
    name: 'Opening a statement of 500 lines, beside a plain table of as many, CPU',
    measure: open('[data-testid=lines]', '[data-testid=opened]'),
    measureOurs: openStatement,
    least: [tabs, '/'],
    ours: [app, '/oms/financialReconciliation'],
    userName: 'chenguodong',
    limit: 1.5,
  },
];

type Visit<Result> = (page: Page, cdp: CDPSession, url: string) => Promise<Result>;

/** Gives a new visitor a platform of its own. */
async function visit<Result>(folder: string, userName: string, act: Visit<Result>) {
  const platform = await startGateway({ dist: folder });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  // A platform's own pictures are bitmaps: to draw them is not the page's work.
  await context.route('**/pictures.oss/*', (route) => route.fulfill({ path: 'assets/apply.png' }));
  const page = await context.newPage();
  await enterAs(page, userName);
  // tsx puts calls of `__name` into the functions that are sent to the page, which doesn't know it.
  await page.addInitScript('globalThis.__name = (named) => named');
  const result = await act(page, await context.newCDPSession(page), platform.url);
  await context.close();
  await platform.close();
  return result;
}

const once = ([folder, path]: [string, string], measure: Measure, userName = 'linxiao') =>
  visit(folder, userName, async (page, cdp, url) => {
    await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    return measure(page, cdp, url + path);
  });

const restLimit = 5;
/** The pictures at the head of these turn every two seconds while they are in sight. */
const playing = /^\/(sample\/detail|planCenter\/sampleDetail)/;
const playLimit = 30;

/** What a screen costs in a second while nobody touches it, after each of its tabs was open. */
const rest = (address: string, userName: string, limit: number) =>
  visit(app, userName, async (page, cdp, url) => {
    await page.goto(url + address);
    for (const tab of await page.getByRole('tab').all()) await tab.click();
    const seconds = 3;
    let cost = Infinity;
    // On a busy machine a screen takes its time to come to rest.
    for (let attempt = 0; attempt < 5 && cost > limit; attempt += 1) {
      await page.waitForTimeout(2000);
      const total = await cpuTime(cdp, () => page.waitForTimeout(seconds * 1000));
      cost = Math.min(cost, total / seconds);
    }
    return { cost, unseen: await movingUnseen(page) };
  });

const median = (list: number[]) => [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)];

for (const [folder, root] of Object.entries(builds)) {
  const isPlain = root.startsWith('tests/bench');
  const env = { ...process.env, APP_ROOT: root, ...(isPlain && { PLAIN_BUILD: '1' }) };
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], { env });
}
const found = spawnSync('which', ['chromium-headless-shell', 'chromium'], { encoding: 'utf8' });
const executablePath = process.env.CHROMIUM || found.stdout?.split('\n')[0] || undefined;
const browser = await chromium.launch({
  executablePath,
  // Otherwise many functions are parsed twice, only because somebody measures.
  args: ['--js-flags=--no-enable-lazy-source-positions'],
});
for (const { name, measure, measureOurs = measure, least, ours, userName, limit } of comparisons) {
  const pairs: [number, number][] = [];
  for (let run = 0; run < runs; run += 1) {
    // Side by side, so that a busy machine slows both.
    pairs.push([await once(least, measure), await once(ours, measureOurs, userName)]);
  }
  const ratio = median(pairs.map(([a, b]) => b / a));
  const [a, b] = [0, 1].map((side) => median(pairs.map((pair) => pair[side])).toFixed(1));
  const verdict = ratio <= limit ? 'ok' : 'too much';
  console.log(`${name}: ${b} ms, ${ratio.toFixed(2)} times ${a} ms (at most ${limit}): ${verdict}`);
}

for (const [userName, addresses] of Object.entries(screens)) {
  for (const address of addresses) {
    const limit = playing.test(address) ? playLimit : restLimit;
    const { cost, unseen } = await rest(address, userName, limit);
    const verdict = cost <= limit && unseen.length === 0 ? 'ok' : 'too much';
    const figure = `${cost.toFixed(1)} ms (at most ${limit})`;
    console.log(`${address.split('?')[0]} at rest, CPU a second: ${figure}: ${verdict}`);
    for (const text of unseen) console.log(`  moves unseen: ${text.slice(0, 80)}`);
  }
}
await browser.close();
