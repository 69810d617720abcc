import type { Locator, Page } from '@playwright/test';

import { basicDataId } from '../gateway/data/basicData';
import { brand, userId } from '../gateway/data/people';
import { caseOrders } from '../gateway/data/proofingCases';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { departmentId, reviewsOf } from '../gateway/data/proofingReviews';
import { skusOf } from '../gateway/data/proofingSkus';
import { warehouses } from '../gateway/data/warehouses';
import { fail } from '../gateway/platform';
import {
  addPicture,
  button,
  choose,
  enterAs,
  expect,
  hold,
  open,
  test,
  type Platform,
} from './fixtures';
import { openScanner } from './scanner';

const reviews = '/api/developecenter/research-archive-review';
const stock = '/api/warehousecenter/sample-warehouse-in-out-order/save-after-audit';

const sent = ({ received }: Platform, path: string) =>
  received.filter((call) => call.path === path).map(({ body }) => body);

const field = (page: Page, name: string) => page.getByRole('combobox', { name });

const addressOf = (page: string, { id, raId }: { id: string; raId: string }) =>
  `/proofing/${page}/${raId}?proofingOrderId=${id}&raId=${raId}`;

const issueId = (type: string, issue: string) => [
  basicDataId('IssueType', type),
  basicDataId('IssueType', issue),
];

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('a sample with issues is sent back to be made again, as the next type', async ({
  page,
  platform,
}) => {
  const { own } = platform.data(caseOrders);
  const [, second, third] = skusOf(own);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(own.proofingCode);
  await button(page, '打样进度').tap();
  await button(page, '样衣评审').tap();

  await page.getByRole('radio', { name: '复版' }).tap();
  await button(page, '工艺问题').tap();
  await page.getByRole('checkbox', { name: '下摆不齐' }).tap();
  await page.getByRole('tab', { name: '版型问题' }).tap();
  await page.getByRole('checkbox', { name: '肩宽偏大' }).tap();
  await page.getByRole('checkbox', { name: '领口不服帖' }).tap();
  await page.getByRole('checkbox', { name: '肩宽偏大' }).tap();
  await button(page, '确定').tap();
  await button(page, /^工艺问题/).tap();
  await page.getByRole('checkbox', { name: '下摆不齐' }).tap();
  await button(page, '取消').tap();
  await button(page, '完成评审').tap();
  await expect(page.getByText('当前版次样衣评审结果为【复版】， 是否创建复版？')).toBeVisible();
  expect(sent(platform, `${reviews}/save`)).toEqual([
    {
      proofingOrderId: own.id,
      researchArchiveId: own.raId,
      reviewResultId: basicDataId('ProofingReviewResults', '复版'),
      reviewerDate: expect.stringMatching(/Z$/),
      reviewerUserId: userId(brand, '林晓'),
      reviewDeptId: departmentId('供应链中心'),
      issues: [issueId('工艺问题', '下摆不齐'), issueId('版型问题', '领口不服帖')],
      radio: {},
    },
  ]);

  await button(page, '创建复版').tap();
  await button(page, '物料清单').tap();
  await page.getByText('全选').first().tap();
  await button(page, '纸样制作').tap();
  await page.getByRole('button', { name: /^移除/ }).first().tap();
  await button(page, /增加$/).first().tap();
  await button(page, '保存并审核').tap();
  await expect(page.getByText('保存并审核成功')).toBeVisible();
  await expect(button(page, '保存')).toBeDisabled(); // there is nothing new to save
  expect(sent(platform, `${reviews}/re-edit`)).toMatchObject([
    {
      isAudit: true,
      proofingRadio: { orderRadios: [1, 2, 3, 4, 5, 6, 7] },
      proofingNode: { proofingNodeIds: [expect.any(String)] },
      proofingAdjustInfo: { templateTypeId: basicDataId('TemplateType', '复样') },
      proofingSkus: [
        { id: second.id, qty: second.qty! + 1 },
        { id: third.id, qty: third.qty },
      ],
    },
  ]);

  await button(page, '返回').last().tap();
  await button(page, '返回').last().tap();
  await expect(page.getByRole('dialog', { name: '打样进度' })).toBeVisible();
  await page.goto('/proofing');
  const [version] = platform.data(proofingOrders);
  expect(version).toMatchObject({ raId: own.raId, templateType: '复样', auditState: 3 });
  const newest = page.getByText(/^DY\d+$/).first();
  await expect(newest).toHaveText(version.proofingCode);
  await newest.tap();
  await expect(page.getByText('改版原因').locator('..')).toHaveText('改版原因-');
});

test('a scanned order that is opened from the list is there after its review', async ({
  page,
  platform,
}) => {
  const { own } = platform.data(caseOrders);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(own.proofingCode);
  await button(page, '打样进度').waitFor();
  await open(page, '/proofing');
  await page.getByText(own.proofingCode, { exact: true }).tap();
  await button(page, '评审').tap();
  await page.getByRole('radio', { name: '复版' }).waitFor();
  await button(page, '返回').last().tap();
  await expect(page.getByRole('heading', { name: '打样单详情' })).toBeVisible();
});

test('nothing is changed in a review while it waits for a picture', async ({ page, platform }) => {
  const store = hold(platform, 'POST /api/filecenter/oss/call-back-for-stoken-for-file-id');
  await page.goto(addressOf('sampleReview', platform.data(caseOrders).own));
  const result = page.getByRole('radio', { name: '复版' });
  await result.tap();
  await addPicture(page, '领口.svg');
  await button(page, '完成评审').tap();
  await expect(page.getByRole('progressbar', { name: '正在提交' })).toBeVisible();
  await page.getByRole('radio', { name: '修改后通过' }).tap({ force: true });
  await button(page, '完成评审并入库').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  store();
  await expect(page.getByText('评审成功')).toBeVisible();
  await expect(result).toBeChecked();
});

test('what was saved rests after a reload, until somebody changes it', async ({
  page,
  platform,
}) => {
  const { own } = platform.data(caseOrders);
  const finish = button(page, '完成评审');
  const create = button(page, '保存');
  await page.goto(addressOf('sampleReview', own));
  await page.getByRole('radio', { name: '复版' }).tap();
  await finish.tap();
  await button(page, '创建复版').tap();
  await page.getByRole('button', { name: /^移除/ }).first().tap();
  await create.tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  // Without a choice, the removed SKU isn't taken back.
  await button(page, '添加SKU').tap();
  await button(page, '确定').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(create).toBeDisabled();

  await page.reload();
  await expect(field(page, '样板类型')).toContainText('复样');
  await expect(create).toBeDisabled();
  await button(page, '物料清单').tap();
  await expect(create).toBeEnabled();
  // After a reload that choice is gone. A tap would make one more order, with nothing chosen.
  await page.reload();
  await expect(field(page, '样板类型')).toContainText('复样');
  await expect(create).toBeDisabled();

  await page.goBack();
  // Filled in once its choices are loaded.
  await expect(page.getByRole('radio', { name: '通过' }).first()).toBeChecked();
  await expect(finish).toBeDisabled();
  // To choose what is chosen already changes nothing.
  await page.getByRole('radio', { name: '通过' }).first().tap();
  await button(page, '版型问题').tap();
  await button(page, '确定').tap();
  await expect(finish).toBeDisabled();
  await page.getByRole('radio', { name: '修改后通过' }).tap();
  await expect(finish).toBeEnabled();
});

test('a sample that has passed goes into the warehouse', async ({ page, platform }) => {
  const { unclaimed } = platform.data(caseOrders);
  const [first, second, third] = skusOf(unclaimed);
  const [hangzhou, shanghai] = platform.data(warehouses);
  platform.on('GET /api/infrastructurecenter/sys-control/detail', () => ({
    sysControlConfigValue: '1',
  }));
  await page.goto(addressOf('sampleReview', unclaimed));
  await button(page, '完成评审并入库').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  await expect(page).toHaveURL(/sampleStorage/);

  await button(page, '保存').tap();
  await expect(page.getByText('请选择单据类型')).toBeVisible();
  await choose(page, field(page, '单据类型'), '自研入库');
  await choose(page, field(page, '入库仓库'), `[${hangzhou.code}]${hangzhou.name}`);
  await choose(page, field(page, '货位').nth(0), 'A-02');
  await choose(page, field(page, '货位').nth(1), 'B-01');
  await page.getByRole('textbox', { name: '单价' }).nth(1).fill('12.57');
  // A quick second tap doesn't remove the line that has moved up.
  const { x, y } = (await page.getByRole('button', { name: /^移除/ }).first().boundingBox())!;
  for (let tap = 0; tap < 2; tap += 1) await page.touchscreen.tap(x + 9, y + 9);
  await expect(page.getByText('2个SKU')).toBeVisible();
  await expect(field(page, '货位').nth(0)).toContainText('B-01');

  // Another warehouse has other locations, also for what is taken back.
  await choose(page, field(page, '入库仓库'), `[${shanghai.code}]${shanghai.name}`);
  await expect(field(page, '货位').nth(0)).toContainText('请选择');
  await choose(page, field(page, '货位').nth(1), 'H-1');
  await button(page, '添加SKU').tap();
  await page.getByRole('checkbox').tap();
  await button(page, '确定').tap();
  const count = second.qty! + third.qty! + 1;
  await expect(page.getByText(`入库:${count}件`)).toBeVisible();
  await expect(field(page, '货位').nth(2)).toContainText('请选择');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  await page.reload();
  await expect(field(page, '干系人')).toContainText('林晓');
  await expect(button(page, '保存并审核')).toBeDisabled();

  const line = { orignType: 2, skuCode: '', sampleCode: unclaimed.sampleCode };
  expect(sent(platform, stock)).toEqual([
    {
      proofingOrderId: unclaimed.id,
      researchArchiveId: unclaimed.raId,
      auditOption: null,
      inOutOrder: {
        orderType: 2,
        orderCategory: 1,
        warehouseInId: shanghai.id,
        stakeholderId: userId(brand, '林晓'),
        stakeholderName: '林晓',
        markeDate: expect.stringMatching(/Z$/),
        details: [
          expect.objectContaining({
            ...line,
            id: second.id,
            quantity: second.qty,
            unitPrice: 12.5,
          }),
          expect.objectContaining({
            ...line,
            id: third.id,
            quantity: third.qty,
            location: 'H-1',
          }),
          expect.objectContaining({ ...line, id: first.id, quantity: 1 }),
        ],
      },
    },
  ]);
});

test('a double tap that removes the last line opens nothing of another one', async ({
  page,
  platform,
}) => {
  await page.goto(addressOf('sampleStorage', platform.data(caseOrders).unclaimed));
  const last = page.getByRole('button', { name: /^移除/ }).last();
  const heightOf = async (part: Locator) => (await part.boundingBox())!.y;
  const gap = (await heightOf(field(page, '货位').last())) - (await heightOf(last));
  // Scrolls to where it matters: once the line is gone, the page gets shorter, and the field of the line before
  // moves to where the button was.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 5000);
  await page.waitForTimeout(300);
  await page.mouse.wheel(0, -gap);
  await page.waitForTimeout(300);
  const { x, y } = (await last.boundingBox())!;
  for (let tap = 0; tap < 2; tap += 1) await page.touchscreen.tap(x + 9, y + 9);
  await expect(page.getByText('2个SKU')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(page.getByRole('slider')).toHaveCount(0);
});

test('a review is saved as it was, and never before it is loaded', async ({ page, platform }) => {
  const { own } = platform.data(caseOrders);
  const [review] = reviewsOf(platform.data, own);
  // A result that can't be chosen any more.
  review.result = { id: 'old', value: '待定' };
  const before = structuredClone(review);
  const mend = platform.on(`POST ${reviews}/get-records`, () => fail(500));
  await page.goto(`${addressOf('sampleReview', own)}&recordId=${review.recordId}&type=edit`);
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(button(page, '完成评审')).toHaveCount(0);
  mend();
  await retry.tap();

  await expect(page.getByRole('textbox')).toHaveValue(before.reviewOpinion!);
  await button(page, '完成评审').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  expect(sent(platform, `${reviews}/save`)).toEqual([
    {
      recordId: before.recordId,
      proofingOrderId: own.id,
      researchArchiveId: own.raId,
      reviewResultId: 'old',
      reviewerDate: before.reviewerDate,
      reviewerUserId: before.reviewerUserId,
      reviewDeptId: before.reviewDeptId,
      reviewOpinion: before.reviewOpinion,
      files: before.files!.map(({ id }) => id),
      issues: before.issues!.flatMap(({ id, items }) => items!.map((item) => [id, item.id])),
      ...before.radio,
      radio: before.radio,
    },
  ]);
});

test('a review is not saved without results that failed to load', async ({ page, platform }) => {
  const { own } = platform.data(caseOrders);
  const mend = platform.on('POST /api/infrastructurecenter/basic-data/list-condition', () =>
    fail(500),
  );
  await page.goto(addressOf('sampleReview', own));
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await button(page, '完成评审').tap();
  await expect(page.getByText('评审选项尚未加载')).toBeVisible();
  mend();
  await retry.tap();
  await page.getByRole('radio', { name: '通过' }).first().tap();
  await button(page, '完成评审').tap();
  await expect(button(page, '确定')).toBeVisible();
  expect(sent(platform, `${reviews}/save`)).toEqual([]);
});

test('of two reviews one is deleted, and the other shows what was changed in it', async ({
  page,
  platform,
}) => {
  const { own } = platform.data(caseOrders);
  const [first, second] = reviewsOf(platform.data, own);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(own.proofingCode);
  await button(page, '打样进度').tap();
  await button(page, '评审记录').tap();
  await button(page, '详情').first().tap();
  const sheet = page.getByRole('dialog', { name: '评审详情' });
  await button(page, '删除').last().tap();
  await expect(page.getByText('确定删除此评审记录?')).toBeVisible();
  await button(page, '删除').last().tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(sheet).toHaveCount(0);
  await expect(button(page, '详情')).toHaveCount(1);
  expect(sent(platform, `${reviews}/batch-delete`)).toEqual([{ recordIds: [first.recordId] }]);

  await button(page, '修改').tap();
  await page.getByRole('textbox').fill('袖口再收一点');
  await button(page, '完成评审').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  expect(sent(platform, `${reviews}/save`)).toMatchObject([{ recordId: second.recordId }]);
  await button(page, '返回').last().tap();
  await expect(button(page, '详情')).toBeVisible();
  await expect(page.getByText('袖口再收一点')).toBeVisible();
  await button(page, '返回').last().tap();
  await expect(page.getByRole('dialog', { name: '打样进度' })).toBeVisible();
});
