import type {
  ProofedSample,
  ProofingOrder,
  ProofingOrderBasicData,
  ProofingOrderListItem,
  TemplateRecord,
} from '@/services/developecenter/proofingOrder';

import { basicDataId } from './basicData';
import { storedPicture } from './files';
import { suppliers } from './partners';
import { chanceOf, skusOf } from './proofingSkus';
import { versionOf } from './proofingVersions';
import { at, dayOf, pick } from './sample';

/** A proofing order with all that its detail shows. An order that isn't audited yet says little. */
export function proofingRecord(order: ProofingOrderListItem): ProofingOrderBasicData {
  return {
    id: order.id,
    proofingOrder: {
      ...headOf(order),
      ...(order.auditState !== 0 && demandsOf(order)),
      ...versionOf(order)?.proofingOrder,
    },
    basicData: sampleOf(order),
    qtys: skusOf(order),
    templateRecords: templatesOf(order),
  };
}

function headOf(order: ProofingOrderListItem): ProofingOrder {
  return {
    proofingCode: order.proofingCode,
    auditState: order.auditState,
    templateTypeId: basicDataId('TemplateType', order.templateType ?? ''),
    templateTypeName: order.templateType,
  };
}

/** The day that lies so many days after the creation of the order, at the start of that day. */
const after = ({ creationTime }: ProofingOrderListItem, days: number) =>
  at(Math.floor((Date.parse(creationTime) - Date.parse(at(0))) / 86_400_000) + days);

/** The days that were chosen for deliveries, by their type. */
const deliveries = new WeakMap<ProofingOrderListItem, { [deliverType: number]: string }>();

export const keepDelivery = (order: ProofingOrderListItem, deliverType: number, time: string) =>
  void deliveries.set(order, { ...deliveries.get(order), [deliverType]: time });

/**
 * The day that was chosen for a delivery. For an order that was there at the start nobody has chosen one: it gets a
 * day some time after its creation.
 */
const deliveryOf = (order: ProofingOrderListItem, deliverType: number, days: number) =>
  deliveries.get(order)?.[deliverType] ?? after(order, days);

function demandsOf(order: ProofingOrderListItem): Partial<ProofingOrder> {
  const chance = chanceOf(order);
  // A version that was made here has the reason that was given for it, or none.
  const isRevision = order.templateType === '复样' && !versionOf(order);
  const mode = pick(['内部打样', '内部打样', '外发打样', '供应商打样'], chance >> 2);
  const supplier = mode === '内部打样' ? undefined : pick(suppliers(), chance >> 4);
  return {
    isUrgent: chance % 5 === 0,
    proofingModeId: basicDataId('ProofingMethod', mode),
    proofingModeName: mode,
    supplierCode: supplier?.supplierCode,
    supplierName: supplier?.supplierName,
    fabricDemandTime: after(order, 4),
    ingredientsDemandTime: after(order, 5),
    sampleDemandTime: after(order, 12),
    sampleDeliveryTime: (order.proofingState ?? 0) >= 15 ? deliveryOf(order, 5, 11) : null,
    revisionReason: isRevision
      ? '上一版肩部偏紧，抬手时后背起皱，评审后按改版意见重新打样。'
      : null,
    productRequire: '廓形与效果图一致，肩线自然下落；领口平服，不外翻。',
    materialRequire: pick(
      [
        '大身用确认色布，里料先用库存同克重面料代替。',
        '主料提前缩水，缩率超过3%时先通知版师再裁剪。',
        '纽扣和拉链用封样同款，颜色随大身。',
      ],
      chance >> 3,
    ),
    templatemakeRequire: '以M码为基码，前后片各留1cm放松量。',
    technologyRequire: '明线针距每3cm不少于11针；下摆卷边宽2cm，线迹均匀。',
    remark: chance % 4 === 0 ? '订货会样衣，请优先安排。' : null,
  };
}

function sampleOf(order: ProofingOrderListItem): ProofedSample {
  const chance = chanceOf(order);
  const supplier = pick(suppliers(), chance >> 6);
  return {
    id: order.raId,
    image: storedPicture(order.raId, order.imgUrl ?? '', `${order.sampleCode}.svg`),
    sampleName: order.sampleName,
    sampleCode: order.sampleCode,
    source: pick(['自主设计', '自主设计', '供应商推款', '买手选样'], chance),
    brand: pick(['VARNELO', 'VARNELO-LAB'], chance >> 1),
    category: /衣|衫|恤/.test((order.sampleName ?? '').slice(-2)) ? '上装' : '下装',
    year: '2027年',
    season: '春季',
    band: pick(['一波段', '二波段', '三波段'], chance >> 2),
    designGroup: pick(['女装一组', '女装二组'], chance >> 3),
    designer: order.designer,
    followMan: '林晓',
    sex: '女',
    unit: '件',
    marketTime: chance % 3 === 0 ? '0001-01-01T00:00:00Z' : at(60 + (chance % 30)),
    supplierCode: supplier.supplierCode,
    supplierName: supplier.supplierName,
    supplierArtNo: `A${1000 + (chance % 9000)}`,
    remark: chance % 4 === 1 ? '与同系列半身裙配套拍摄。' : null,
  };
}

/** The pattern of each stage that the order has passed. */
function templatesOf(order: ProofingOrderListItem): TemplateRecord[] {
  const state = order.proofingState ?? 0;
  if (state < 8 || state === 17) return [];
  const record = (templateType: string, time: string, status = '已完成'): TemplateRecord => ({
    templateType,
    status,
    time: dayOf(time),
  });
  return [
    record('头版纸样', deliveryOf(order, 1, 3)),
    record('唛架', deliveryOf(order, 2, 5)),
    ...(state >= 10
      ? [record('裁剪纸样', deliveryOf(order, 3, 6), state >= 12 ? '已完成' : '进行中')]
      : []),
  ];
}
