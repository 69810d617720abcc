import type {
  MaterialFeeLine,
  OtherFeeLine,
  PriceCheckSheet,
  PriceCheckSheetOption,
  ProcessPriceItem,
  ProcessPriceTabData,
  ProofingOrderListItem,
  SpecialProcessFeeLine,
  SpecialProcessItem,
  SpecialProcessTabData,
} from '@/services/developecenter/proofingOrder';

import type { Data } from '../platform';
import { fileAt } from './files';
import { bomOf } from './orderMaterials';
import { suppliers } from './partners';
import { chanceOf } from './proofingSkus';
import { id, pick } from './sample';

const round = (amount: number) => Math.round(amount * 100) / 100;
const sum = (amounts: number[]) => round(amounts.reduce((total, amount) => total + amount, 0));

const supplierNamed = (name: string) =>
  suppliers().find(({ supplierName }) => supplierName === name);

const isTop = ({ sampleName }: ProofingOrderListItem) => !/裤|裙/.test(sampleName ?? '');

/** Name, part of the garment, hours and wage for an hour. */
type Step = [name: string, position: string, hours: number, wage: number];

const topSteps: Step[] = [
  ['裁剪', '全件', 0.5, 32],
  ['合肩缝', '肩部', 0.25, 30],
  ['上领', '领口', 0.75, 36.5],
  ['绱袖', '袖窿', 1, 36.5],
  ['合侧缝', '侧缝', 0.5, 30],
  ['锁眼钉扣', '门襟', 0.25, 28],
  ['整烫', '全件', 0.5, 26],
];
const bottomSteps: Step[] = [
  ['裁剪', '全件', 0.5, 32],
  ['做口袋', '前片', 0.75, 36.5],
  ['合侧缝', '侧缝', 0.5, 30],
  ['装拉链', '门襟', 0.5, 34],
  ['绱腰', '腰部', 1, 36.5],
  ['整烫', '全件', 0.5, 26],
];

/** An order that isn't audited has no costs yet. */
const hasCosts = ({ auditState }: ProofingOrderListItem) => auditState !== 0;

export function processPrices(order: ProofingOrderListItem): ProcessPriceTabData {
  if (!hasCosts(order)) return { totalCost: null, pureCost: null, processPriceList: [] };
  const chance = chanceOf(order);
  const lines = (isTop(order) ? topSteps : bottomSteps).map(
    ([name, position, hours, wage], i): ProcessPriceItem & { money: number } => {
      // Cutting is done in the brand's own sample room, which is no supplier.
      const supplier = i > 0 ? supplierNamed(pick(['华茂制衣', '盛元针织'], chance)) : undefined;
      const magnification = name === '绱袖' || name === '绱腰' ? 1.2 : 1;
      return {
        id: id('process price', order.id, i),
        name,
        supplierCode: supplier?.supplierCode,
        supplierName: supplier?.supplierName ?? '样衣间',
        position,
        taxPrice: wage,
        workingHour: hours,
        magnification,
        money: round(hours * wage * magnification),
        remark: name === '上领' && chance % 2 ? '领座需手工修剪，按复杂工序计' : null,
      };
    },
  );
  const pureCost = sum(lines.map(({ money }) => money));
  return {
    totalCost: round(pureCost * 1.15),
    pureCost,
    magnification: 1.15,
    processPriceList: lines,
  };
}

type Technique = { name: string; maker: string; position: string; price: number; remark?: string };

const techniques: Technique[] = [
  { name: '胸前平绣', maker: '佳缘绣品', position: '左胸', price: 6.8, remark: '线色随大身' },
  { name: '数码直喷印花', maker: '云帆印花', position: '后背', price: 12.5 },
  { name: '成衣水洗', maker: '东岭牛仔', position: '全件', price: 4.255 },
  { name: '热转印唛', maker: '云帆印花', position: '后领', price: 0.35, remark: '替代织唛' },
];

export function specialProcesses(order: ProofingOrderListItem): SpecialProcessTabData {
  const chance = chanceOf(order);
  const count = hasCosts(order) ? chance % 4 : 0;
  const lines = Array.from({ length: count }, (_, i): SpecialProcessItem & { money: number } => {
    const { name, maker, position, price, remark } = pick(techniques, (chance >> 3) + i);
    const additionalCost = name === '胸前平绣' ? 30 : null;
    return {
      id: id('special process', order.id, i),
      technologyName: name,
      supplierCode: supplierNamed(maker)?.supplierCode,
      supplierName: maker,
      // A wash has no picture of its own.
      imageUrl: position === '全件' ? null : order.imgUrl,
      position,
      taxPrice: price,
      qty: 1 + (chance % 3),
      magnification: 1,
      additionalCost,
      money: round(price * (1 + (chance % 3)) + (additionalCost ?? 0)),
      remark,
    };
  });
  const pureCost = sum(lines.map(({ money }) => money));
  return {
    totalCost: round(pureCost * 1.1),
    pureCost,
    magnification: 1.1,
    specialProcessList: lines,
  };
}

/** For a unit of the material. The others come with the garment's making. */
const materialPrices: Record<string, number | undefined> = {
  ML1024: 38.5,
  ML1107: 86,
  ML1215: 46.8,
  ML2031: 6.8,
  FL3308: 0.35,
  FL3415: 1.2,
};

/** The order's bill of materials with its prices. Only fabrics are measured as a roll. */
function materialFeesOf(data: Data, order: ProofingOrderListItem, discount: number) {
  return bomOf(data, order).map((material, i): MaterialFeeLine & { totalAmount: number } => {
    const amounts = material.specSizeShapeGroups ?? [];
    const dosage = amounts[0]?.amount;
    const taxPrice = materialPrices[material.mtCode];
    const specs = new Set(amounts.map(({ mtSpecName }) => mtSpecName));
    return {
      mtCode: material.mtCode,
      mtName: material.mtName,
      image: material.mtImageUrl ? fileAt(material.mtImageUrl) : null,
      purchaseTypeId: material.purchaseTypeName,
      mtTypeName: material.mtTypeName,
      usePosition: material.usePosition,
      unitName: material.unitName,
      width: material.range,
      widthUnitName: material.range ? 'cm' : null,
      weight: material.gramWeight,
      weightUnitName: material.gramWeight ? 'g/㎡' : null,
      specSizeShapeGroups: [...specs].map((mtSpecName) => ({ mtSpecCode: 'G01', mtSpecName })),
      dosage,
      taxPrice,
      totalAmount: round((dosage ?? 0) * (taxPrice ?? 0) * discount),
      loss: taxPrice && 0.07,
      ...(material.range && { paperTube: 0.8, spatialDifference: 0.5, rollWeight: 24.5 }),
      // The shrinkage of the lining was typed in as a text.
      ...(material.range && {
        lngShrink: i === 0 ? 0.035 : '约2%',
        latShrink: i === 0 ? 0.015 : 0,
      }),
    };
  });
}

const sheetNames = ['初次核价单', '二次核价单', '大货核价单'];

/** The sheets of an order. The newest one counts. */
export function priceSheets(order: ProofingOrderListItem): PriceCheckSheetOption[] {
  const count = hasCosts(order) ? 1 + (chanceOf(order) % 3) : 0;
  return sheetNames.slice(0, count).map((name, i) => ({
    id: id('price sheet', order.id, i),
    name: `${order.sampleCode} ${name}`,
    isDefault: i === count - 1,
  }));
}

/** Prices go down from sheet to sheet: the more pieces, the cheaper. */
export function priceSheet(
  data: Data,
  order: ProofingOrderListItem,
  index: number,
): PriceCheckSheet {
  const discount = 1 - index * 0.08;
  const materialFees = materialFeesOf(data, order, discount);
  const specialProcessFees = (specialProcesses(order).specialProcessList ?? []).map(
    (line): SpecialProcessFeeLine => ({
      technologyName: line.technologyName,
      image: line.imageUrl ? fileAt(line.imageUrl) : null,
      price: round(Number(line.taxPrice) / 1.13),
      taxPrice: line.taxPrice,
      qty: line.qty,
      mulRate: line.magnification,
      additionFee: line.additionalCost,
      totalAmount: line.money,
      supplierName: line.supplierName,
      remark: line.remark,
    }),
  );
  const making = round(Number(processPrices(order).totalCost) * discount);
  const otherFees: OtherFeeLine[] = [
    { feeName: '加工费', price: making, taxPrice: making, qty: 1, mulRate: 1, amount: making },
    { feeName: '包装费', price: 1.8, taxPrice: 2.03, qty: 1, mulRate: 1, amount: 2.03 },
    // Not agreed yet.
    { feeName: '运费', qty: 1 },
  ];
  const materialFee = sum(materialFees.map(({ totalAmount }) => totalAmount));
  const specialProcessFee = sum(specialProcessFees.map(({ totalAmount }) => Number(totalAmount)));
  const otherFee = sum(otherFees.map(({ amount }) => Number(amount ?? 0)));
  const pureFee = sum([materialFee, specialProcessFee, otherFee]);
  return {
    totalFee: round(pureFee * 1.3),
    mulRate: 1.3,
    pureFee,
    materialFee,
    specialProcessFee,
    otherFee,
    materialFees,
    specialProcessFees,
    otherFees,
  };
}
