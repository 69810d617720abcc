import type { Page } from '@playwright/test';

import { deliveries } from '../gateway/data/deliveries';
import { maker } from '../gateway/data/people';
import { purchaseOrders } from '../gateway/data/purchaseOrders';
import { fail, refuse } from '../gateway/platform';
import { button, choose, enterAs, expect, hold, test, type Platform } from './fixtures';
import { swipe } from './touch';

const release = '/api/oms/scheduled-release';

const field = (page: Page, name: string) => page.getByRole('combobox', { name });

const newAppointment = '/oms/appointDeliver/edit/0?type=add';

/** An order in production, whose goods can be booked. */
const orderOf = (platform: Platform, customer: string) =>
  platform
    .data(purchaseOrders)
    .find(
      (order) =>
        order.supplier.id === maker.id &&
        order.customer.customerName === customer &&
        order.status === 2,
    )!;

async function chooseGoodsOf(page: Page, customer: string) {
  await choose(page, field(page, '发货类型'), '按单发货');
  await choose(page, field(page, '客户'), customer);
}

async function openGoods(page: Page, orderCode: string, searched = '') {
  await button(page, '添加商品').tap();
  await page.getByRole('textbox', { name: '搜索商品' }).fill(searched);
  await page.getByRole('link', { name: orderCode }).first().tap();
  await expect(page.getByRole('heading', { name: '商品详情' })).toBeVisible();
}

const quantity = (page: Page, place: number) =>
  page.getByRole('textbox', { name: /^\[/ }).nth(place);

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('the round button gives way to those of the cards until the list is scrolled up', async ({
  page,
}) => {
  await page.goto('/oms/appointDeliver');
  await button(page, '撤销预约').first().waitFor();
  await swipe(page, { x: 195, y: 600 }, { y: -300 });
  // The hidden button lets taps through to what lies below it.
  await expect(button(page, '新增')).toHaveCSS('pointer-events', 'none');
  await swipe(page, { x: 195, y: 300 }, { y: 60 });
  await button(page, '新增').tap();
  await expect(page).toHaveURL(/edit/);
});

test('a delivery is booked once, by the courier that was chosen', async ({ page, platform }) => {
  const order = orderOf(platform, '南屿生活');
  const [line] = order.styles;
  await page.clock.install({ time: new Date('2027-03-10T10:10:00+08:00') });
  await page.goto(newAppointment);
  await button(page, '保存').tap();
  await expect(page.getByText('请选择发货类型')).toBeVisible();
  await chooseGoodsOf(page, '南屿生活');
  await openGoods(page, order.code, line.style.code.toLowerCase());
  await quantity(page, 0).fill('１２件');
  await quantity(page, 1).fill('7');
  await quantity(page, 2).fill('30');
  await quantity(page, 2).fill('');
  await expect(page.getByText('预约数量:19')).toBeVisible();
  await button(page, '确定').tap();
  await expect(page.getByText('预约数量: 19')).toBeVisible();

  await choose(page, field(page, '预约类型'), '尾货');
  await field(page, '预约日期').tap();
  await button(page, '确定').tap();
  await field(page, '预约时间段').tap();
  await button(page, '确定').tap();
  await page.getByRole('textbox', { name: '物流单号' }).fill('SF1300000001');
  await expect(page.getByText('顺丰速运')).toBeVisible();
  await field(page, '物流公司').tap();
  await button(page, '安能物流').tap();
  await expect(page.getByText('安能物流')).toBeVisible();
  await expect(page.getByText('预约数量: 19')).toBeVisible();

  await button(page, '保存').dblclick();
  await expect(page.getByText('新增成功')).toBeVisible();
  await expect(page).toHaveURL(/\/oms\/appointDeliver$/);
  const skus = line.skus.map(({ id, sku }, i) => ({
    productCode: line.style.code,
    skuCode: sku.code,
    color: sku.colorCode,
    colorName: sku.colorName,
    size: sku.sizeName,
    shape: sku.shapeName,
    scheduledQuantity: ['12', '7', ''][i] ?? null,
    receiveOrderSkuInfoId: id,
  }));
  const saved = platform.received.filter(
    ({ path, method }) => method === 'POST' && path === release,
  );
  expect(saved.map(({ body }) => body)).toEqual([
    {
      deliverGoodsType: 0,
      customerCode: order.customer.customerCode,
      customerName: '南屿生活',
      scheduledType: 1,
      scheduledDate: '2027-03-09T16:00:00Z',
      scheduledTimeSlot: '10:00-10:30',
      receiveWarehouse: order.warehouse.name,
      receiveWarehouseCode: order.warehouse.code,
      receiveWarehouseName: order.warehouse.name,
      receiveWarehouseAddress: order.warehouse.address,
      expressCode: 'ANE',
      expressCompany: '安能物流',
      expressNumber: 'SF1300000001',
      fileIds: [],
      filePaths: [],
      purchaseOrderNo: order.code,
      scheduledReleaseProductInfoReqDtoList: [
        {
          productCode: line.style.code,
          productName: line.style.name,
          productImgUrl: expect.stringContaining(line.style.imgUrl!.replace('/pictures', '')),
          scheduledQuantity: 19,
          receiveOrderId: order.id,
          receiveOrderProductInfoId: line.id,
          scheduledReleaseSkuInfoReqDtoList: skus,
        },
      ],
    },
  ]);
  await page.goBack();
  await expect(button(page, '保存')).toHaveCount(0);
});

test('another customer empties the goods, the same one keeps them', async ({ page, platform }) => {
  const order = orderOf(platform, '南屿生活');
  await page.goto(newAppointment);
  await chooseGoodsOf(page, '南屿生活');
  await openGoods(page, order.code);
  await button(page, '确定').tap();
  const row = button(page, `删除${order.styles[0].style.code}`);
  await expect(row).toBeVisible();
  await choose(page, field(page, '客户'), '南屿生活');
  await expect(row).toBeVisible();
  await choose(page, field(page, '客户'), '北野户外');
  await expect(row).toHaveCount(0);
});

test('what is booked again shows and sends nothing of the appointment read before', async ({
  page,
  platform,
}) => {
  const rows = platform.data(deliveries);
  const read = rows.find(({ status }) => status === 1)!;
  const again = rows.find(({ status }) => status === 3)!;
  Object.assign(read, { expressNumber: 'SF7777', remark: '只属于第一单' });
  Object.assign(again, { expressNumber: null, remark: null });
  await page.goto('/oms/appointDeliver');
  await page.getByText(read.code, { exact: true }).tap();
  await expect(page.getByText('只属于第一单').last()).toBeVisible();
  await button(page, '返回').last().tap();

  const letLoad = platform.on(`GET ${release}/<id>`, () => refuse(400, '系统繁忙'));
  await button(page, '重新预约').first().tap();
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(button(page, '保存')).toHaveCount(0);
  letLoad();
  await retry.tap();
  await expect(page.getByText(`采购单号: ${again.purchaseOrderNo}`).first()).toBeVisible();
  await expect(page.getByRole('textbox', { name: '物流单号' })).toHaveValue('');
  await button(page, '保存').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  expect(platform.sent('modify')).toMatchObject({
    id: again.id,
    code: again.code,
    expressNumber: null,
    remark: null,
    scheduledReleaseProductInfoReqDtoList: again.productInfos!.map(({ productCode }) => ({
      productCode,
    })),
  });
});

for (const { number, name, code, lists } of [
  { number: 'SF1300000001', name: '顺丰速运', code: 'SF', lists: true },
  { number: 'YT1300000001', name: '圆通速递', code: 'YTO', lists: true },
  { number: 'YT1300000001', name: '圆通速递', code: undefined, lists: false },
]) {
  const outcome = `${name} has the code ${code}${lists ? '' : ' without the list of couriers'}`;
  test(`a courier that is found by the number has a code of its own: ${outcome}`, async ({
    page,
    platform,
  }) => {
    const again = platform.data(deliveries).find(({ status }) => status === 3)!;
    Object.assign(again, { expressNumber: '1', expressCompany: '安能物流', expressCode: 'ANE' });
    if (!lists) {
      platform.on('POST /api/middlegroundfoundationcenter/express-company/get-list', () =>
        fail(500),
      );
    }
    await page.goto(`/oms/appointDeliver/edit/${again.id}?type=edit`);
    await page.getByRole('textbox', { name: '物流单号' }).fill(number);
    // At once, while the courier is still looked for.
    await button(page, '保存').tap();
    await expect(page.getByText('修改成功')).toBeVisible();
    const { expressCompany, expressCode } = platform.sent('modify') as typeof again;
    expect({ expressCompany, expressCode }).toEqual({ expressCompany: name, expressCode: code });
  });
}

test('a courier that is chosen counts for what is typed beside it, and for no new page', async ({
  page,
}) => {
  await page.goto('/oms/appointDeliver');
  await button(page, '新增').tap();
  const number = page.getByRole('textbox', { name: '物流单号' });
  const courier = field(page, '物流公司');
  for (const typed of ['SF1300000001', 'SF1300000002']) {
    await number.fill(typed);
    await expect(courier).toContainText('顺丰速运');
    await courier.tap();
    await button(page, '安能物流').tap();
    await expect(courier).toContainText('安能物流');
  }
  await page.reload();
  await expect(number).toHaveValue('');
  await expect(courier).toContainText('请选择');
});

test('a number that is typed back has its own courier again, and none is waited for without one', async ({
  page,
  platform,
}) => {
  const again = platform.data(deliveries).find(({ status }) => status === 3)!;
  Object.assign(again, { expressNumber: 'SF1300000001', expressCompany: '顺丰速运' });
  await page.goto(`/oms/appointDeliver/edit/${again.id}?type=edit`);
  const number = page.getByRole('textbox', { name: '物流单号' });
  for (const [typed, courier] of [
    ['YT1300000001', '圆通速递'],
    ['SF1300000001', '顺丰速运'],
  ]) {
    await number.fill(typed);
    await expect(field(page, '物流公司')).toContainText(courier);
  }
  hold(platform, 'POST /api/oms/express-bird-appservice/logistic-code-distinguish');
  const search = page.waitForRequest('**/logistic-code-distinguish*');
  await number.fill('YT13');
  await search;
  await number.fill('');
  await button(page, '保存').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
});

test('an appointment keeps the courier that was chosen for it, and its list the search', async ({
  page,
  platform,
}) => {
  const again = platform.data(deliveries).find(({ status }) => status === 3)!;
  const courier = { expressCompany: '安能物流', expressCode: 'ANE' };
  Object.assign(again, { expressNumber: 'SF1300000001', ...courier });
  again.customerName = '只此一家';
  await page.goto(`/oms/appointDeliver?searchValue=${again.customerName}`);
  await button(page, '重新预约').tap();
  await expect(field(page, '物流公司')).toContainText('安能物流');
  // Long enough to ask whose number that is.
  await page.waitForTimeout(800);
  await button(page, '保存').tap();
  await expect(page.getByText('修改成功')).toBeVisible();
  expect(platform.sent('modify')).toMatchObject(courier);
  await expect(page).toHaveURL(/searchValue/);
});

test('a courier that is chosen after a reload leads back to the appointment', async ({ page }) => {
  await page.goto(newAppointment);
  await field(page, '物流公司').tap();
  await button(page, '安能物流').waitFor();
  await page.reload();
  await button(page, '安能物流').tap();
  await expect(button(page, '保存')).toBeVisible();
});

test('an order brings its own goods along, and its name may hold any sign', async ({
  page,
  platform,
}) => {
  const order = orderOf(platform, '北野户外');
  const [{ style }] = order.styles;
  const { customerCode } = order.customer;
  // The same style was ordered once more.
  platform.data(purchaseOrders).unshift({ ...order, id: 'again', code: 'CG-AGAIN' });
  const book = (purchaseOrderNo: string) => {
    const row = { customerCode, productCode: style.code, purchaseOrderNo, name: '100%25棉' };
    const orderData = encodeURIComponent(JSON.stringify(row));
    return page.goto(`${newAppointment}&orderData=${orderData}`);
  };
  await book(order.code);
  await expect(page.getByText(style.name)).toHaveCount(1);
  await expect(page.getByText(order.code)).toBeVisible();
  await expect(field(page, '客户')).toContainText('北野户外');
  expect(platform.sent('fetch-goods-info')).toEqual({
    customerCode,
    productCode: style.code,
    deliverGoodsType: 0,
  });

  await book('CG-BOOKED');
  await expect(page.getByText('该订单没有可预约的商品')).toBeVisible();
  await expect(page.getByText(style.name)).toHaveCount(0);
});

test('an appointment is taken back once, or the platform says why not', async ({
  page,
  platform,
}) => {
  const accept = platform.on(`POST ${release}/<id>/cancel-scheduled`, () =>
    refuse(400, '仓库已备货，不能撤销'),
  );
  await page.goto('/oms/appointDeliver');
  const cancel = button(page, '撤销预约');
  await cancel.first().tap();
  await expect(page.getByText('仓库已备货，不能撤销')).toBeVisible();
  accept();
  platform.received.length = 0;
  const waiting = platform.data(deliveries).filter(({ status }) => status === 1).length;
  await cancel.first().dblclick();
  await expect
    .poll(() => platform.data(deliveries).filter(({ status }) => status === 1).length)
    .toBe(waiting - 1);
  await expect(page.getByText('已取消').first()).toBeVisible();
  expect(platform.received.filter(({ path }) => path.endsWith('cancel-scheduled'))).toHaveLength(1);
});

test('a table of an appointment can be told by its name, and has a picture in the gallery', async ({
  page,
  platform,
}) => {
  for (const delivery of platform.data(deliveries)) delivery.filePaths = ['/files/装箱单.xlsx'];
  await page.goto('/oms/appointDeliver');
  await page.getByTestId('list').getByRole('link').first().tap();
  await page.getByRole('tab', { name: '附件' }).tap();
  const file = button(page, /装箱单.xlsx$/);
  await expect(file).toBeInViewport();
  const picture = await file.locator('img').getAttribute('src');
  await file.tap();
  // The file itself can't be drawn: a browser would leave the gallery black.
  const gallery = page.getByRole('dialog', { name: '图片' });
  await expect(gallery.locator('img').first()).toHaveAttribute('src', picture!);
});

test('regular goods are a type of appointment that the filter names', async ({
  page,
  platform,
}) => {
  await page.goto('/oms/appointDeliver');
  await button(page, '预约类型').tap();
  await page.getByRole('radio', { name: '正品' }).tap();
  await expect(button(page, '预约类型')).toHaveCount(0);
  await expect(button(page, '正品')).toBeVisible();
  expect(platform.sent('query-scheduled-release')).toMatchObject({ scheduledType: 0 });
});
