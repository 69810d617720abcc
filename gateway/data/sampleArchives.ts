import type {
  ResearchArchiveDetail,
  ResearchArchiveProcess,
  ResearchArchiveRecord,
} from '@/services/developecenter/researchArchive';

import type { Data } from '../platform';
import { basicData, basicDataId } from './basicData';
import { storedPicture } from './files';
import { suppliers } from './partners';
import { brand, type User } from './people';
import { purchaseOrders } from './purchaseOrders';
import { at, id, pick, shuffle } from './sample';
import { skusOfStyle } from './styleSkus';
import { styles, type Style } from './styles';
import { swatchUrl, type Swatch } from './swatches';

/** The archive of a sample as lists show it, with the ids by which they are filtered. */
export type SampleArchive = ResearchArchiveRecord &
  Record<'brandId' | 'yearId' | 'seasonId' | 'bandId', string>;

/** The brand's, one for each sample that proofing orders name. */
export const archivesOf = (data: Data, { tenant }: User): SampleArchive[] =>
  tenant === brand ? data(archives) : [];

const chanceOf = ({ id: styleId }: Pick<Style, 'id'>) => shuffle(parseInt(styleId.slice(0, 6), 16));

/** A value of the dictionary with its id: `named('Band', '一波段')` gives `bandId` and `bandName`. */
const named = <Group extends 'Brand' | 'Year' | 'Season' | 'Band'>(group: Group, name: string) => {
  const field = group.toLowerCase() as Lowercase<Group>;
  return { [`${field}Id`]: basicDataId(group, name), [`${field}Name`]: name } as Record<
    `${Lowercase<Group>}${'Id' | 'Name'}`,
    string
  >;
};

const makers = suppliers().filter(({ categoryList }) =>
  categoryList?.some(({ basicDataName }) => basicDataName === '成衣加工'),
);

/** What a sample belongs to, for its archive and for its garments. */
export function originOf(style: Pick<Style, 'id'>) {
  const chance = chanceOf(style);
  const { id: supplierId, supplierName } = pick(makers, chance >> 4);
  return {
    ...named('Brand', pick(['VARNELO', 'VARNELO', 'VARNELO-LAB'], chance)),
    ...named('Year', '2027年'),
    ...named('Season', pick(['春季', '夏季', '秋季'], chance >> 1)),
    ...named('Band', pick(['一波段', '二波段', '三波段'], chance >> 2)),
    designGroupName: pick(['女装一组', '女装二组'], chance >> 3),
    supplierId,
    supplierName,
  };
}

export function archives(data: Data): SampleArchive[] {
  const ordered = new Set(
    data(purchaseOrders).flatMap((order) => order.styles.map(({ style }) => style.id)),
  );
  return data(styles).map((style, i) => {
    const isOrdered = ordered.has(style.id);
    return {
      id: style.id,
      sampleCode: style.code,
      sampleName: style.name,
      imgUrl: style.imgUrl,
      designName: style.designer,
      ...originOf(style),
      researchArchiveState: isOrdered ? 1 : 0,
      researchArchiveStateDescription: isOrdered ? '已大货' : '未大货',
      isEnable: i % 40 === 13 ? 0 : 1,
      creationTime: at(-1 - Math.floor(i / 3), `${16 - (i % 3)}:20`),
      // Nobody has written more about the newest sample yet.
      ...(style.imgUrl && factsOf(style)),
    };
  });
}

function factsOf(style: Style): ResearchArchiveRecord {
  const chance = chanceOf(style);
  const costPrice = 38 + (chance % 180) + pick([0.5, 0, 0.1416], chance);
  const tagPrice = Math.ceil(costPrice / 20) * 100 - 1;
  return {
    id: style.id,
    supplierArtNo: `A${1000 + (chance % 9000)}`,
    sourceName: pick(['自主设计', '自主设计', '供应商推款', '买手选样'], chance),
    followManName: '林晓',
    sex: '女',
    unitName: '件',
    marketTime: chance % 3 === 0 ? null : at(60 + (chance % 30)),
    associatedArchives: chance % 4 === 0 ? '同系列半身裙、同系列外套' : null,
    theme: pick(['山野来信', '城市漫步', '海岛假日'], chance >> 2),
    patternInfoName: pick(['H型基础板', 'A型板', 'X型板'], chance >> 3),
    styleInfoName: pick(['简约通勤', '复古学院', '轻运动'], chance >> 4),
    profileInfoName: pick(['H型', 'A型', 'X型', 'O型'], chance >> 5),
    seriesInfoName: pick(['衣橱基础', '季节限定'], chance >> 6),
    costPrice,
    tagPrice,
    retailPrice: Math.round(tagPrice * 0.8),
    standardRuleName: 'GB/T 22849-2014',
    safeLevelName: 'GB 18401-2010 B类',
    fabricTypeName: pick(['针织', '梭织'], chance >> 1),
    sampleGrade: pick(['A', 'B'], chance >> 2),
    linkUrl:
      chance % 5 === 0 ? `https://styles.example.com/${encodeURIComponent(style.code)}` : null,
    component: pick(
      [
        '棉95% 氨纶5%',
        '羊毛70% 聚酯纤维30%',
        '面料：粘纤62% 聚酯纤维34% 氨纶4%；里料：聚酯纤维100%',
      ],
      chance >> 3,
    ),
    sellingPoint: '落肩剪裁，抬手不紧绷；面料经过预缩，机洗不变形。',
    remark: chance % 4 === 1 ? '与同系列半身裙配套拍摄。' : null,
  };
}

const colors = basicData().filter((row) => row.basicDataGroupCodeName === 'Color');

/** The picture of a garment in another colour, with the same pattern. */
function pictureIn(imgUrl: string, colorId: string): string {
  const place = colors.findIndex((row) => row.id === colorId);
  const look = Number(/\d+/.exec(imgUrl)?.[0]);
  const looks = Array.from({ length: 84 }, (_, n) => n);
  const same = looks.find((n) => n % colors.length === place && n % 7 === look % 7);
  return imgUrl.replace(/\d+/, String(same));
}

/** With its pictures, colours and sizes. */
export function archiveDetail(archive: SampleArchive): ResearchArchiveDetail {
  const { id: archiveId, sampleCode, imgUrl, costPrice, tagPrice, retailPrice } = archive;
  const style = { id: archiveId, code: sampleCode ?? '', imgUrl: imgUrl ?? '' };
  const skus = skusOfStyle(style);
  const skcs = skus
    .filter((sku, i) => skus.findIndex(({ colorCode }) => colorCode === sku.colorCode) === i)
    .map(({ colorId, colorCode, colorName }, i) => ({
      id: id('skc', archiveId, colorCode),
      colorCode,
      colorName,
      // The third colour hasn't been photographed.
      imgUrl: i === 2 ? null : pictureIn(style.imgUrl, colorId),
    }));
  const fileOf = (objId: string, url: string, name: string) => ({
    ...storedPicture(objId, url, `${sampleCode}${name}.svg`),
    objId,
  });
  const made = new Set(skus.map(({ sizeId }) => sizeId));
  return {
    ...archive,
    files: style.imgUrl
      ? [
          fileOf(archiveId, style.imgUrl, '正面'),
          ...skcs.flatMap((skc) => (skc.imgUrl ? fileOf(skc.id, skc.imgUrl, skc.colorName) : [])),
          ...skcs.slice(1, 3).flatMap(({ imgUrl: url, colorName }) =>
            // Some samples have one picture only.
            url && chanceOf(style) % 4 > 0 ? fileOf(archiveId, url, `${colorName}上身`) : [],
          ),
        ]
      : null,
    researchArchiveSkcs: skcs,
    researchArchiveSkus: skus.map((sku, i) => ({
      ...sku,
      skuCode: sku.code,
      qty: i % 3,
      isEnable: i % 7 === 5 ? 0 : 1,
      costPrice,
      tagPrice,
      price: retailPrice,
      weight: (28 + (i % 4) * 2) / 100,
      unitId: 'kg',
    })),
    sizes: ['XS', 'S', 'M', 'L', 'XL', 'XXL'].map((sizeName) => ({
      sizeId: id('size', sizeName),
      sizeName,
      isCheck: made.has(id('size', sizeName)),
    })),
  };
}

/** Name, kind, part of the garment, maker, price, picture. */
const processes: [string, string, string, string, number, Swatch?][] = [
  ['胸前平绣', '绣花', '左胸', '佳缘绣品', 6.8, 'cotton'],
  ['数码直喷印花', '印花', '后背', '云帆印花', 12.5, 'linen'],
  ['成衣水洗', '水洗', '全件', '东岭牛仔', 4.255],
  ['手工钉珠', '钉珠', '领口至门襟上端，左右对称', '佳缘绣品', 26, 'buttons'],
];

/** The special processes of a sample; a quarter of them have none. */
export function processesOf(data: Data, archive: SampleArchive): ResearchArchiveProcess[] {
  const chance = chanceOf(archive);
  const count = archive.imgUrl ? chance % 4 : 0;
  return Array.from({ length: count }, (_, i) => {
    const [processName, processCategoryName, processPosition, supplierName, price, swatch] = pick(
      processes,
      (chance >> 3) + i,
    );
    const processId = id('archive process', archive.id, i);
    const taxRateValue = i === 0 ? 0.13 : 0.06;
    return {
      id: processId,
      processName,
      processCategoryName,
      processPosition,
      isEnable: i === 2 ? 0 : 1,
      imageFile: swatch && {
        id: id('file', processId),
        externalUrl: '/oss/',
        filePath: swatchUrl(data, swatch).replace('/oss/', ''),
        fileName: `${processName}.svg`,
      },
      supplierName,
      price,
      taxRateValue,
      taxPrice: Math.round(price * (1 + taxRateValue) * 100) / 100,
      extraCosts: processName === '胸前平绣' ? 30 : null,
      remark: i === 0 ? '线色随大身，绣花后整烫，背面加无纺衬。' : null,
    };
  });
}
