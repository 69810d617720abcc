import type {
  SampleCirculateDetail,
  SampleCirculateLog,
  SampleItem,
  SamplePlace,
} from '@/services/warehousecenter/sampleCirculate';

import type { Data } from '../platform';
import { basicDataId } from './basicData';
import { brand, userId } from './people';
import { originOf } from './sampleArchives';
import { at, id, pick, shuffle } from './sample';
import { skusOfStyle, type StyleSku } from './styleSkus';
import { hardStyles, styles, type Style } from './styles';
import { warehouses } from './warehouses';

type Facts =
  | 'brandName'
  | 'yearName'
  | 'seasonName'
  | 'bandName'
  | 'productCategoryName'
  | 'designName'
  | 'designGroupName'
  | 'supplierName'
  | 'supplierNo';

/** An SKU as a sample of one type, or a single piece of it with a unique code. */
export type Garment = SampleItem & Pick<SampleCirculateDetail, Facts>;

/** How many of them lie in one place. */
export type GarmentStock = SamplePlace & { garment: Garment; quantity: number };

/** A piece that is or was with somebody. Those of status 0 have been labelled and wait to be lent. */
export type GarmentRecord = Garment &
  Omit<SampleCirculateDetail, 'inventorys' | 'logs'> & { logs: SampleCirculateLog[] };

/**
 * The sample garments of the brand. A garment with a unique code has one place, which keeps it while it
 * is away. Each garment has at least one entry in the stock, even without a piece.
 */
export type Garments = { stock: GarmentStock[]; records: GarmentRecord[] };

const logTexts = { 1: '入库', 2: '出库', 4: '借出', 5: '转借', 6: '归还' };

export const logEntry = (
  orderType: keyof typeof logTexts,
  operatorName: string,
  creationTime: string,
  where: string | null,
  remark: string | null = null,
): SampleCirculateLog => ({
  creationTime,
  operatorName,
  orderType,
  orderTypeDesc: logTexts[orderType],
  location: where,
  remark,
});

/** The same SKU or the same single piece. */
export const hasCodeOf = (
  one: Pick<Garment, 'skuCode' | 'uniqueCode'>,
  other: Pick<Garment, 'skuCode' | 'uniqueCode'>,
) => one.skuCode === other.skuCode && (one.uniqueCode || '') === (other.uniqueCode || '');

export const placeName = ({ warehouseName, location }: SamplePlace) =>
  [warehouseName, location].filter(Boolean).join('/');

function garmentOf(style: Style, sku: StyleSku, type: string, uniqueCode = ''): Garment {
  const { designGroupName, supplierId: _, ...origin } = originOf(style);
  return {
    ...origin,
    circulateType: uniqueCode ? 1 : 0,
    sampleId: style.id,
    sampleCode: style.code,
    sampleName: style.name,
    skuCode: sku.code,
    uniqueCode,
    imgUrl: style.imgUrl,
    colorId: sku.colorId,
    colorName: sku.colorName,
    sizeId: sku.sizeId,
    sizeName: sku.sizeName,
    shapeId: sku.shapeName ? id('shape', sku.shapeName) : null,
    shapeName: sku.shapeName || null,
    templateTypeId: basicDataId('TemplateType', type),
    templateTypeName: type,
    designId: userId(brand, style.designer),
    designName: style.designer,
    designGroupId: id('design group', designGroupName),
    designGroupName,
    productCategoryName: /[裤裙]$/.test(style.name) ? '下装' : '上装',
    supplierNo: `A${1000 + (shuffle(parseInt(style.id.slice(0, 6), 16)) % 9000)}`,
  };
}

/** Takes the garments in. */
const keeper = '罗敏';
/** On the label of a single piece. */
const pieceCode = ({ code }: StyleSku, place: number) => `${code}-0${place + 1}`;

/** Labels of a counted SKU and of two single pieces: one in stock, one lent. */
export function garmentLabels(data: Data): string[] {
  const [first, , third] = skusOfStyle(data(styles)[0]);
  return [first.code, pieceCode(third, 0), pieceCode(third, 1)];
}

const types = ['初样', '产前样', '销售样', '拍照样'];
const holders = ['周敏', '苏雨桐', '林晓', '何思源', '叶知秋'];

export function garments(data: Data): Garments {
  const places = data(warehouses)
    .filter(({ warehouseAttribute }) => warehouseAttribute === 1)
    .flatMap(({ id: warehouseId, name, status, locations }) =>
      (locations?.length ? locations.filter((one) => one.status) : [{ name: null }]).map(
        (location) => ({
          place: { warehouseId, warehouseName: name, location: location.name },
          warehouseStatus: status,
        }),
      ),
    );
  const inUse = places.filter(({ warehouseStatus }) => warehouseStatus === 1);
  const closed = places.find(({ warehouseStatus }) => warehouseStatus === 0)!;
  const all: Garments = { stock: [], records: [] };

  /** `age` is in days. A piece that nobody has had yet has no holder. */
  function record(
    garment: Garment,
    { place, warehouseStatus }: (typeof places)[number],
    { age, status, holder = null }: { age: number; status: number; holder?: string | null },
  ): GarmentRecord {
    const where = placeName(place);
    const lent = at(-age, `${10 + (age % 8)}:${10 + ((age * 7) % 50)}`);
    const logs = [logEntry(1, keeper, at(-age - 20, '09:30'), where)];
    if (holder) logs.unshift(logEntry(4, holder, lent, holder));
    if (status === 2) logs.unshift(logEntry(5, holder!, at(-age + 1, '14:05'), holder, '外拍使用'));
    if (status === 3) logs.unshift(logEntry(6, keeper, at(-age + 2, '17:40'), where));
    return {
      ...garment,
      ...place,
      warehouseStatus,
      id: id('circulation', all.records.length),
      status,
      lengUserId: holder && userId(brand, holder),
      lengUserName: holder,
      lengTime: holder && lent,
      quantity: 1,
      creatorName: holder ?? keeper,
      creationTime: lent,
      lastModifierName: status > 1 ? keeper : null,
      lastModificationTime: status > 1 ? at(-age + 2, '17:40') : null,
      logs,
    };
  }

  const withSkus = data(styles)
    .slice(0, 60)
    .filter(({ code }) => code !== hardStyles.bare);
  withSkus.forEach((style, i) => {
    const chance = shuffle(i);
    const [first, second, third] = skusOfStyle(style);
    const days = (place: number) => 1 + ((i * 7 + place * 17) % 60);

    // The first SKU lies in several places, and two people have some of it.
    const counted = garmentOf(style, first, pick(types, chance));
    const spots = [0, 3, 8].map((step) => pick(inUse, chance + step));
    spots.forEach(({ place }, j) =>
      all.stock.push({ garment: counted, ...place, quantity: [5, 2, 1][j] }),
    );
    const [one, other] = [pick(holders, i), pick(holders, i + 1)];
    [one, one, one, other, other].forEach((holder, j) =>
      all.records.push(
        record(counted, spots[0], { age: days(j), status: j === 4 ? 2 : 1, holder }),
      ),
    );
    all.records.push(record(counted, spots[1], { age: 12 + days(5), status: 3, holder: other }));

    if (i % 3 === 0) all.records.push(record(counted, spots[0], { age: days(4), status: 0 }));

    // Of the second there is one piece, and one that came from a warehouse that has closed since.
    const rare = garmentOf(style, second, pick(types, chance + 1));
    all.stock.push({ garment: rare, ...spots[1].place, quantity: 1 });
    all.records.push(record(rare, closed, { age: days(6), status: 1, holder: other }));

    // Pieces of the third have codes of their own: one is in stock, one is away, one was away.
    [0, 1, 3].forEach((status, j) => {
      const piece = garmentOf(style, third, pick(types, chance + 2), pieceCode(third, j));
      const spot = pick(spots, j);
      all.stock.push({ garment: piece, ...spot.place, quantity: status === 1 ? 0 : 1 });
      const holder = status > 0 ? one : null;
      all.records.push(record(piece, spot, { age: days(7 + j), status, holder }));
    });
  });

  // Three hundred of the basic T-shirt were handed out for a fair.
  const basic = withSkus.find(({ code }) => code === hardStyles.manySkus)!;
  const handedOut = garmentOf(basic, skusOfStyle(basic)[6], '销售样');
  all.stock.push({ garment: handedOut, ...inUse[0].place, quantity: 0 });
  for (let i = 0; i < 300; i += 1) {
    const holder = pick(['唐悦', '吴珊'], i);
    all.records.push(
      record(handedOut, inUse[0], { age: 90, status: i % 10 === 9 ? 3 : 1, holder }),
    );
  }
  return all;
}
