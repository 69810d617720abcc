import { delay } from 'es-toolkit';

import { archives } from '../gateway/data/sampleArchives';
import { hardStyles } from '../gateway/data/styles';
import { button, enterAs, expect, test } from './fixtures';

const archive = '/api/developecenter/research-archive';

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('samples are found by their state and season, as a list and by their pictures', async ({
  page,
  platform,
}) => {
  await page.goto('/sample?searchValue=半身裙');
  await page.getByText('状态', { exact: true }).tap();
  await page.getByRole('radio', { name: '启用' }).tap();
  await page.getByText('季节').tap();
  await page.getByRole('checkbox', { name: '春季' }).tap();
  await page.getByRole('checkbox', { name: '秋季' }).tap();
  await button(page, '确定').tap();

  const rows = platform.data(archives).filter(({ sampleName, isEnable, seasonName }) => {
    return sampleName?.includes('半身裙') && isEnable === 1 && seasonName !== '夏季';
  });
  await expect(page.getByText(rows[0].sampleCode!)).toBeVisible();
  expect(platform.sent('page-query-research-archive')).toMatchObject({
    filterQuery: {
      filters: [
        {
          conditions: [
            { fieldName: 'isEnable', fieldType: 'integer', operator: 'in', value: ['1'] },
            {
              fieldName: 'seasonId',
              fieldType: 'guid',
              value: expect.arrayContaining([rows[0].seasonId]),
            },
          ],
        },
      ],
    },
  });

  await button(page, '切换显示方式').tap();
  await page.getByText(rows[1].sampleCode!).tap();
  await expect(page).toHaveURL(`/sample/detail?id=${rows[1].id}`);
  await expect(page.getByText(rows[1].sampleName!).last()).toBeVisible();
});

test('a sample shows its own pictures, prices, colours and processes', async ({
  page,
  platform,
}) => {
  const sample = platform.data(archives)[0];
  sample.costPrice = 3.14159;
  // The three questions are asked together, whatever the first answer says.
  const asked: string[] = [];
  const slowly = async ({ params }: { params: object }, next: () => unknown) => {
    asked.push(...Object.keys(params));
    await delay(300);
    expect(asked).toHaveLength(2);
    return next();
  };
  platform.on(`GET ${archive}/<id>/research-archive-detail`, slowly);
  platform.on(`GET ${archive}/process-list/<researchArchiveId>`, slowly);
  await page.goto(`/sample/detail?id=${sample.id}`);
  // Two of the four files belong to its colours.
  await expect(page.getByText('1/2')).toBeVisible();
  await expect(page.getByText('SKU (3色4码)')).toBeVisible();
  // The bar that comes with scrolling lies here unseen, and lets taps through to the picture.
  await page.touchscreen.tap(200, 60);
  await expect(page.getByRole('dialog', { name: '图片' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const more = page.getByRole('button', { name: '详细' });
  await more.nth(0).tap();
  await expect(page.getByText('成本价：3.1416元')).toBeVisible();
  await expect(page.getByText('倍率：-')).toBeVisible();
  await button(page, '关闭').tap();

  await more.nth(1).tap();
  const colour = (name: string) => page.getByRole('dialog').getByRole('button', { name });
  await expect(colour('焦糖棕')).toHaveAttribute('aria-pressed', 'true');
  await colour('奶油白').tap();
  await expect(page.getByText('27BQ125003S')).toBeInViewport();
  await page.waitForTimeout(600);
  await expect(colour('奶油白')).toHaveAttribute('aria-pressed', 'true');
  await page.mouse.move(250, 600);
  await page.mouse.wheel(0, -5000);
  await expect(colour('焦糖棕')).toHaveAttribute('aria-pressed', 'true');
  await button(page, '关闭').tap();

  await more.nth(2).tap();
  await expect(page.getByRole('dialog').getByText('13%')).toBeVisible();
});

test('a sample of which little is known says so', async ({ page, platform }) => {
  const { id, sampleCode } = platform
    .data(archives)
    .find((row) => row.sampleCode === hardStyles.bare)!;
  await page.goto(`/sample/detail?id=${id}`);
  await expect(page.getByText(sampleCode!).last()).toBeVisible();
  await expect(page.getByText('SKU (0色0码)')).toBeVisible();
  await expect(page.getByText('特殊工艺 (0)')).toBeVisible();
  await page.getByRole('button', { name: '详细' }).first().tap();
  await expect(page.getByText('吊牌价：-')).toBeVisible();
});
