import type { ReleasableGoods, ScheduledRelease } from '@/services/oms/scheduledRelease';

import { formOf, keyOfGoods, offerBeside, toRequest, type AppointForm } from './appointForm';
import { colourGroups, sizeLabel } from './colourGroups';

const goods = (productCode: string, receiveWarehouseCode = 'W1') =>
  ({ productCode, receiveWarehouseCode, skuInfos: [] }) as unknown as ReleasableGoods;

/** The style stands in two orders, and 5 and 7 pieces were booked of them. */
const appointment = {
  id: '1',
  status: 3,
  deliverGoodsType: 0,
  scheduledType: 0,
  scheduledDate: '2027-03-09T16:00:00Z',
  customerCode: 'KH1',
  customerName: '南屿生活',
  expressCode: 'SF',
  productInfos: [{ productCode: 'A' }, { productCode: 'A' }],
  skuInfos: ['x', 'y'].map((id, i) => ({
    id,
    productCode: 'A',
    skuCode: 'A-M',
    receiveOrderSkuQty: 100,
    scheduledQuantity: 5 + 2 * i,
  })),
  scheduledReleaseReceiveOrderRelations: ['x', 'y'].map((id) => ({
    productCode: 'A',
    receiveOrderProductInfoId: `line ${id}`,
    purchaseOrderNo: `CG-${id}`,
    scheduledReleaseSkuInfoId: id,
    receiveOrderSkuInfoId: `sku ${id}`,
  })),
} as unknown as ScheduledRelease;

const beside = { before: null, customerName: '南屿生活', expressCode: undefined, files: [] };

test('booking again starts with what was booked, from each order its own pieces', () => {
  const form = formOf(appointment);
  expect(form.goods.map(keyOfGoods)).toEqual(['line x', 'line y']);
  const request = toRequest(form, { ...beside, before: appointment });
  expect(request).toMatchObject({ purchaseOrderNo: 'CG-x,CG-y' });
  expect(
    request.scheduledReleaseProductInfoReqDtoList.map((product) => [
      product.scheduledQuantity,
      product.scheduledReleaseSkuInfoReqDtoList?.map((sku) => sku.receiveOrderSkuInfoId),
    ]),
  ).toEqual([
    [5, ['sku x']],
    [7, ['sku y']],
  ]);
  expect(request).not.toHaveProperty('productInfos');
});

test('goods chosen by style name no line of an order, and empty quantities are sent empty', () => {
  const sku = { id: 'sku', sku: 'A-M', color: '01', purchaseQuantity: '' };
  const form = {
    deliverGoodsType: 1,
    scheduledType: 0,
    goods: [{ ...goods('A'), skuInfos: [sku] }, goods('B')],
    files: [],
  } as unknown as AppointForm;
  const request = toRequest(form, beside);
  expect(request.purchaseOrderNo).toBe(',');
  const [product] = request.scheduledReleaseProductInfoReqDtoList;
  expect(product.scheduledQuantity).toBe(0);
  expect(product.scheduledReleaseSkuInfoReqDtoList).toEqual([
    expect.objectContaining({ scheduledQuantity: '', receiveOrderSkuInfoId: undefined }),
  ]);
});

test('an appointment goes to one warehouse, with each style once', () => {
  const offered = [goods('A'), goods('B'), goods('C', 'W2')];
  expect(offerBeside([], offered)).toEqual(offered);
  expect(offerBeside([goods('A')], offered)).toEqual([offered[1]]);
});

test('colours with whole numbers as codes come first', () => {
  const skus = ['02', '01', '10', '02', '9'].map((color) => ({ color }) as never);
  expect(colourGroups(skus).map(({ key, list }) => [key, list.length])).toEqual([
    ['9', 1],
    ['10', 1],
    ['02', 2],
    ['01', 1],
  ]);
});

test('colours without a code are told apart by their names', () => {
  const names = ['红', '蓝', '红', null];
  const skus = names.map((colorName) => ({ color: null, colorName }) as never);
  expect(colourGroups(skus).map(({ title, list }) => [title, list.length])).toEqual([
    ['红', 2],
    ['蓝', 1],
    ['-', 1],
  ]);
});

test.each([
  { size: null, shape: '160/84A', label: '(160/84A)' },
  { size: 'M', shape: null, label: 'M' },
  { size: null, shape: null, label: '-' },
])('a SKU of the size $size and the shape $shape is called $label', ({ label, ...sku }) => {
  expect(sizeLabel(sku)).toBe(label);
});
