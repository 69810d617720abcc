import type {
  MaterialDevLine,
  ProofingBomLine,
  ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';
import type { MaterialDetail } from '@/services/MaterialCenter/material';

import type { Data } from '../platform';
import { basicData } from './basicData';
import { suppliers } from './partners';
import { chanceOf, skusOf } from './proofingSkus';
import { at, id, pick } from './sample';
import { swatchUrl, type Swatch } from './swatches';

type Material = {
  code: string;
  name: string;
  type: string;
  category?: string;
  position?: string;
  unit: string;
  supplier?: string;
  width?: number;
  weight?: number;
  amount?: number;
  swatch?: Swatch;
};

const fabric = { type: '面料', unit: '米', supplier: '禾田纺织', position: '大身' };
const trim = { type: '辅料', unit: '个', supplier: '恒兴辅料' };

const fabrics: Material[] = [
  {
    ...fabric,
    code: 'ML1024',
    name: '32支精梳棉平纹布',
    category: '棉布',
    width: 145,
    weight: 180,
    amount: 1.45,
    swatch: 'cotton',
  },
  {
    ...fabric,
    code: 'ML1107',
    name: '双面羊毛呢',
    category: '毛呢',
    width: 145,
    weight: 420,
    amount: 1.45,
    swatch: 'wool',
  },
  {
    ...fabric,
    code: 'ML1215',
    name: '天丝亚麻混纺布',
    category: '麻布',
    width: 145,
    weight: 165,
    amount: 1.45,
    swatch: 'linen',
  },
];

const others: Material[] = [
  {
    code: 'ML2031',
    name: '涤纶里布',
    type: '里料',
    category: '里布',
    position: '里身',
    unit: '米',
    supplier: '禾田纺织',
    width: 150,
    // Too light to be worth a figure.
    weight: 0,
    amount: 1.2,
    swatch: 'lining',
  },
  {
    ...trim,
    code: 'FL3308',
    name: '树脂四眼扣',
    category: '纽扣',
    position: '门襟',
    unit: '粒',
    amount: 6,
    swatch: 'buttons',
  },
  {
    ...trim,
    code: 'FL3415',
    name: '5号尼龙隐形拉链',
    category: '拉链',
    position: '后中',
    unit: '条',
    amount: 1,
    swatch: 'zip',
  },
  // Sewn in by the brand itself, which says little about it.
  { code: 'FL3512', name: '主唛', type: '辅料', unit: '个' },
  { code: 'BZ4001', name: '防潮自封袋', type: '包装材料', unit: '个', amount: 1 },
];

const materialsOf = (order: ProofingOrderListItem) => [pick(fabrics, chanceOf(order)), ...others];

const supplierOf = ({ supplier }: Material) =>
  suppliers().find(({ supplierName }) => supplierName === supplier);

const materialId = ({ code }: Material) => id('material', code);

/** An order that isn't audited yet has no bill. */
export function bomOf(data: Data, order: ProofingOrderListItem): ProofingBomLine[] {
  if (order.auditState === 0) return [];
  const skus = skusOf(order);
  const firsts = (field: 'colorName' | 'sizeName') =>
    skus.filter((sku, i) => skus.findIndex((one) => one[field] === sku[field]) === i);
  return materialsOf(order).map((material, i) => ({
    id: id('bom line', order.id, i),
    mtCode: material.code,
    mtName: material.name,
    mtImageUrl: material.swatch && swatchUrl(data, material.swatch),
    mtTypeId: id('material type', material.type),
    mtTypeName: material.type,
    purchaseTypeName: material.type === '面料' ? '订购' : material.supplier && '现货',
    usePosition: material.position,
    unitName: material.unit,
    range: material.width,
    gramWeight: material.weight,
    supplierCode: supplierOf(material)?.supplierCode,
    supplierName: material.supplier,
    colorGroups: !material.swatch
      ? null
      : firsts('colorName').map(({ colorCode = null, colorName = null }, color) => ({
          id: id('bom colour', order.id, i, color),
          linkColorCode: colorCode,
          linkColorName: colorName,
          mtColorCode: material.type === '面料' ? colorCode : null,
          mtColorName: material.type === '面料' ? colorName : '顺色',
        })),
    specSizeShapeGroups: !material.amount
      ? null
      : firsts('sizeName').map(({ sizeName = null, shapeName = null }, size) => ({
          id: id('bom size', order.id, i, size),
          linkSizeName: sizeName,
          linkShapeName: shapeName,
          mtSpecName: material.width ? `${material.width}cm` : '均码',
          amount:
            Math.round((material.amount ?? 0) * (100 + (material.width ? size * 4 : 0))) / 100,
        })),
  }));
}

/** The materials that are made or chosen for this order alone. */
export function developedMaterials(data: Data, order: ProofingOrderListItem): MaterialDevLine[] {
  const count = order.auditState === 0 ? 0 : 1 + (chanceOf(order) % 4);
  return materialsOf(order)
    .slice(0, count)
    .map((material, i) => {
      const isAudited = i < 2;
      return {
        mtId: materialId(material),
        mtCode: material.code,
        mtName: material.name,
        isMain: i === 0,
        auditState: isAudited ? 1 : 0,
        imgUrl: material.swatch && swatchUrl(data, material.swatch),
        supplierName: material.supplier,
        spArticleNumber: isAudited ? `HT-${material.code.slice(2)}` : null,
        developerName: isAudited ? '唐悦' : null,
        developerTime: isAudited ? at(-3 - i, '14:26') : null,
        mtTypeName: material.type,
        mtCtgName: material.category,
        width: material.width,
        weight: material.weight,
      };
    });
}

/** What the material centre knows of a material. Of trims it knows no colours. */
export function materialDetail(wanted: string): MaterialDetail | null {
  const material = [...fabrics, ...others].find((one) => materialId(one) === wanted);
  if (!material) return null;
  const colors = basicData().filter(({ basicDataGroupCodeName }) => {
    return basicDataGroupCodeName === 'Color';
  });
  const first = Number(material.code.slice(-1));
  return {
    colorList: !material.width
      ? null
      : Array.from({ length: 4 }, (_, i) => ({
          id: id('material colour', wanted, i),
          colorCode: `C${String(first + i + 1).padStart(3, '0')}`,
          colorName: pick(colors, first + i).basicDataName,
          pantoneColorNumber: i === 3 ? null : `1${4 + i}-${1012 + i * 107}`,
          supplierColorNumber: `${first}${i + 1}#`,
        })),
    specList: [
      material.width ? `${material.width}cm` : '均码',
      ...(material.width ? ['150cm'] : []),
    ]
      .filter((name, i, names) => names.indexOf(name) === i)
      .map((specName, i) => ({
        id: id('material spec', wanted, i),
        specCode: `G0${i + 1}`,
        specName,
      })),
  };
}
