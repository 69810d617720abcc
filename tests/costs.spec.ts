import type { Page } from '@playwright/test';

import { proofingOrders } from '../gateway/data/proofingOrders';
import { fail } from '../gateway/platform';
import { enterAs, expect, test } from './fixtures';

const path = '/api/developecenter/proofing-order';

async function openTab(page: Page, orderId: string, title: string) {
  await enterAs(page, 'linxiao');
  await page.goto(`/proofing/detail/${orderId}`);
  await page.getByRole('tab', { name: title }).tap();
}

test('costs are floored, and what a line lacks is told apart from zero', async ({
  page,
  platform,
}) => {
  const [order] = platform.data(proofingOrders);
  platform.on(`GET ${path}/process-price-tab-data/<id>`, () => ({
    totalCost: '12.349',
    magnification: 0,
    processPriceList: [
      { name: '裁剪', supplierName: '华茂', taxPrice: 0, workingHour: 1.5, money: 0.29 },
      { name: '上领', supplierCode: 'S01', taxPrice: 12.345, magnification: 0, remark: '手工' },
    ],
  }));
  await openTab(page, order.id, '工序工价');
  await expect(page.getByText('裁剪')).toBeVisible();
  const texts = (await page.locator('body').innerText()).replace(/\s+/g, ' ');
  expect(texts).toContain('总费用 ¥12.34 纯费用 ¥0.00 倍率 0');
  expect(texts).toContain(
    '1 裁剪 供应商：- 部位 - 含税单价 ¥ 0 工时 1.5h 倍率 - 总金额 ¥ 0.29 备注：-',
  );
  expect(texts).toContain(
    '2 上领 供应商：[S01] 部位 - 含税单价 ¥ 12.345 工时 - 倍率 - 总金额 ¥ 0.00 备注：手工',
  );
});

test('totals without techniques say nothing', async ({ page, platform }) => {
  const [order] = platform.data(proofingOrders);
  platform.on(`GET ${path}/special-process-tab-data/<id>`, () => ({ totalCost: 5 }));
  await openTab(page, order.id, '特殊工艺');
  await expect(page.getByText('暂无数据')).toBeVisible();
  await expect(page.getByText('总费用')).toBeHidden();
});

test('a price sheet shows the materials that it counts', async ({ page, platform }) => {
  const [order] = platform.data(proofingOrders);
  await openTab(page, order.id, '核价清单');
  await expect(page.locator('img[src*="/materials/buttons."]')).toBeVisible();
});

test('figures belong to the chosen price sheet alone', async ({ page, platform }) => {
  const [order] = platform.data(proofingOrders);
  let sendLate = () => {};
  const late = new Promise<void>((resolve) => (sendLate = resolve));
  let isBroken = true;
  platform.on(`GET ${path}/nuclear-price-list-id-and-name/<id>`, () => [
    { id: 'first', name: '初次核价' },
    { id: 'second', name: '二次核价', isDefault: true },
    { id: 'third', name: '大货核价' },
  ]);
  platform.on(`GET ${path}/<id>/nuclear-price-list`, async ({ params }) => {
    if (params.id === 'first') await late;
    if (params.id === 'third' && isBroken) fail(500);
    return { totalFee: `${params.id} total`, materialFees: [{ mtName: '里布', loss: 0.07 }] };
  });
  const choose = async (name: string) => {
    await page.getByRole('button', { name: '共3份' }).tap();
    await page.getByRole('radio', { name }).tap();
  };

  await openTab(page, order.id, '核价清单');
  await expect(page.getByText('second total')).toBeVisible();
  await page.getByRole('button', { name: '详细' }).tap();
  await expect(page.getByText('损耗').locator('..')).toHaveText('损耗7');
  await page.getByRole('button', { name: '关闭' }).tap();

  await choose('初次核价');
  await expect(page.getByText('second total')).toBeHidden();
  await choose('大货核价');
  const retry = page.getByRole('button', { name: '加载失败，点击重试' });
  await expect(retry).toBeVisible();
  const reply = page.waitForResponse(/first\/nuclear-price-list/);
  sendLate();
  await reply;
  await expect(page.getByText('first total')).toBeHidden();
  isBroken = false;
  await retry.tap();
  await expect(page.getByText('third total')).toBeVisible();
});
