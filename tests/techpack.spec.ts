import type { Page } from '@playwright/test';

import { proofingOrders } from '../gateway/data/proofingOrders';
import { fail, refuse } from '../gateway/platform';
import type { startGateway } from '../gateway/gateway';
import { enterAs, expect, test } from './fixtures';

type Platform = Awaited<ReturnType<typeof startGateway>>;

const path = '/api/developecenter/proofing-order';

/** Opens a tab of an order that is far enough to have everything. */
async function openTab(page: Page, platform: Platform, title: string) {
  const order = platform.data(proofingOrders).find(({ proofingState }) => proofingState === 16)!;
  await enterAs(page, 'linxiao');
  await page.goto(`/proofing/detail/${order.id}`);
  await page.getByRole('tab', { name: title }).tap();
}

const paragraph = (text: string) => ({ type: 'paragraph', children: [{ text }] });

test('one unreadable instruction is shown as it stands and the others as they are meant', async ({
  page,
  platform,
}) => {
  const marker = (technologyDescription: string) => ({
    seq: 1,
    imageX: 50,
    imageY: 50,
    technologyDescription,
  });
  platform.on(`GET ${path}/<id>/technology-instructe-by-link-id`, () => ({
    cuttingRequirements: '按封样裁剪 {',
    acceptanceCriteria: '[]',
    technologyInstructeCategories: [
      { seq: 1, technologyCategory: '针距', technologyDescription: '[{"children":"11针"}]' },
      {
        seq: 2,
        technologyCategory: '用线',
        technologyDescription: JSON.stringify([paragraph('402线')]),
      },
      { seq: 3, technologyCategory: '洗水', technologyDescription: null },
    ],
    technologyInstructeImages: [
      { imgFile: null, technologyInstructeImageDetails: [marker('领口压线')] },
      { imgFile: null, technologyInstructeImageDetails: null },
      {
        imgFile: null,
        technologyInstructeImageDetails: [
          marker(JSON.stringify({ desc: [paragraph('后中车唛')] })),
        ],
      },
    ],
  }));
  await openTab(page, platform, '工艺指示');
  await expect(page.getByText('按封样裁剪 {')).toBeVisible();
  await expect(page.getByText('1/锁眼、钉扣')).toBeVisible(); // nothing was written about finishing
  await expect(page.getByRole('button', { name: '详细' })).toHaveCount(2);
  await expect(page.getByText('[{"children":"11针"}]')).toBeVisible();
  await expect(page.getByText('402线')).toBeVisible();
  await expect(page.getByText('洗水')).toBeVisible();

  // The strip ends before the last picture has come to its beginning.
  await expect(page.getByText('领口压线')).toBeVisible();
  await page.getByRole('button', { name: '工艺图3' }).tap();
  await expect(page.getByText('后中车唛')).toBeVisible();
  await expect(page.getByText('领口压线')).toBeHidden();
});

test('a picture without points is there, and so is a text that begins with an empty line', async ({
  page,
  platform,
}) => {
  const text = '全部裁片须同一方向排料';
  platform.on(`GET ${path}/<id>/technology-instructe-by-link-id`, () => ({
    cuttingRequirements: JSON.stringify([paragraph(''), paragraph(text)]),
    technologyInstructeImages: [
      { imgFile: { externalUrl: '/pictures/', filePath: 'banner-1.svg' } },
    ],
  }));
  await openTab(page, platform, '工艺指示');
  await expect(page.getByText(text)).toBeVisible();
  await expect(page.getByRole('button', { name: '工艺图1' })).toBeVisible();
});

test('sizes stand in the order of the size list, before and after washing', async ({
  page,
  platform,
}) => {
  const names = ['XS', 'S', 'M', 'L', 'XL', 'XXL'];
  const cells = (washType: number) =>
    ['XXL', '?', 'XL', 'S', 'L', 'XS', 'M'].map((sizeId, i) => ({
      sizeId,
      washType,
      sizeData: washType * 100 + i,
    }));
  platform.on(`GET ${path}/size-instructe-sizes/<id>`, () =>
    names.map((sizeName) => ({ sizeId: sizeName, sizeCode: sizeName, sizeName })),
  );
  platform.on(`POST ${path}/get-size-instructe`, () => ({
    measurementUnit: 2,
    selectedWashType: [1, 2],
    sizeInstructeDatas: [
      { measuringPosition: '胸围', instructeDataDetails: [...cells(2), ...cells(1)] },
    ],
  }));
  await openTab(page, platform, '尺寸指示');
  await expect(page.getByText('测量单位：英寸')).toBeVisible();
  const table = page.getByText('洗水前').locator('xpath=../../..');
  await expect(table).toHaveText(
    '洗水前XS105S103M106L104XL102XXL100-101洗水后XS205S203M206L204XL202XXL200-201',
  );
});

test('one type of material is chosen and its material opened', async ({ page, platform }) => {
  const line = (id: string, mtTypeId: string, mtTypeName: string) => ({
    id,
    mtTypeId,
    mtTypeName,
    mtCode: id,
    mtName: `物料${id}`,
    range: id === 'M2' ? 0 : null,
    supplierName: '禾田纺织',
  });
  platform.on(`GET ${path}/bom-tree-by-order-id/<id>`, () => ({
    treeList: [line('M1', '20', '面料'), line('M2', '3', '里料'), line('M3', '20', '面料')],
  }));
  await openTab(page, platform, '物料清单');
  const chips = page.getByRole('button', { name: '（' });
  await expect(chips).toHaveText(['全部（3）', '面料（2）', '里料（1）']);
  await chips.last().tap();
  await expect(page.getByText('[M1]物料M1')).toBeHidden();
  await expect(chips).toHaveText(['全部（3）', '面料（2）', '里料（1）']);
  await page.getByRole('button', { name: '详细' }).tap();
  const sheet = page.getByRole('dialog', { name: '物料详情' });
  await expect(sheet.getByText('物料M2')).toBeVisible();
  await expect(sheet.getByText('0cm')).toBeVisible();
  await expect(sheet.getByText('供应商：-')).toBeVisible();
});

test('materials are marked as complete, and a refusal leaves the mark', async ({
  page,
  platform,
}) => {
  await openTab(page, platform, '物料开发');
  const sent = () => platform.received.filter(({ method }) => method === 'POST').at(-1)?.body;
  await page.getByRole('button', { name: '物料齐备', exact: true }).tap();
  await expect(page.getByText('物料齐备操作人: 林晓')).toBeVisible();
  expect(sent()).toMatchObject({ mtDevIsReady: 0 });

  const restore = platform.on(`POST ${path}/set-mobile-mt-dev-is-ready`, () =>
    refuse(500, '物料正在盘点'),
  );
  await page.getByRole('button', { name: '取消物料齐备' }).tap();
  await expect(page.getByText('物料正在盘点')).toBeVisible();
  await expect(page.getByText('物料齐备操作人: 林晓')).toBeVisible();

  restore();
  await page.getByRole('button', { name: '取消物料齐备' }).tap();
  await expect(page.getByText('物料齐备操作人: -')).toBeVisible();
  await expect(page.getByText('物料齐备操作时间: -')).toBeVisible();
  expect(sent()).toMatchObject({ mtDevIsReady: 1 });
});

test('a material never shows the colours of the one opened before', async ({ page, platform }) => {
  platform.on(`GET ${path}/material-dev-list/<id>`, () =>
    ['M1', 'M2'].map((mtId) => ({ mtId, mtCode: mtId, mtName: `物料${mtId}` })),
  );
  let answerFirst = () => {};
  platform.on('GET /api/MaterialCenter/material/<id>/detail', async ({ params }) => {
    if (params.id === 'M1') await new Promise<void>((resolve) => (answerFirst = resolve));
    return { colorList: [{ id: params.id, colorName: `${params.id}的颜色` }] };
  });
  await openTab(page, platform, '物料开发');
  const more = page.getByRole('button', { name: '颜色和规格' });
  await more.first().tap();
  await expect(page.getByRole('dialog', { name: '物料M1' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await more.last().tap();
  await expect(page.getByText('M2的颜色')).toBeVisible();
  const reply = page.waitForResponse('**/material/M1/detail');
  answerFirst();
  await reply;
  await expect(page.getByText('M2的颜色')).toBeVisible();
  await expect(page.getByText('M1的颜色')).toBeHidden();
});

/** The operation of each tab, and what the tab shows when the platform knows nothing. */
for (const { title, operation, empty } of [
  { title: '样衣信息', operation: `POST ${path}/basic-data`, empty: 'SKU(0色0码)' },
  { title: '物料开发', operation: `GET ${path}/material-dev-list/<id>`, empty: '暂无数据' },
  { title: '图样附件', operation: `GET ${path}/<id>/pattern-attachment`, empty: '暂无数据' },
  { title: '尺寸指示', operation: `POST ${path}/get-size-instructe`, empty: '测量单位：-' },
  {
    title: '工艺指示',
    operation: `GET ${path}/<id>/technology-instructe-by-link-id`,
    empty: '其他工艺',
  },
  { title: '物料清单', operation: `GET ${path}/bom-tree-by-order-id/<id>`, empty: '暂无数据' },
  { title: '样板记录', operation: `POST ${path}/basic-data`, empty: '开始打样' },
] as const) {
  test(`${title}: a failed load is tried again, and an empty reply is no failure`, async ({
    page,
    platform,
  }) => {
    const restore = platform.on(operation, () => fail(500));
    await openTab(page, platform, title);
    const retry = page.getByRole('button', { name: '加载失败，点击重试' }).last();
    await expect(retry).toBeVisible();
    restore();
    platform.on(operation, () => null);
    await retry.tap();
    await expect(page.getByText(empty).first()).toBeVisible();
  });
}
