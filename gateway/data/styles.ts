import { garments, patternOf, type Garment } from '../pictures/garments';
import { brand, people } from './people';
import { id, pick, shuffle } from './sample';

/** A sample garment of the brand, as lists show it. What is ordered later goes by the same id. */
export type Style = {
  id: string;
  code: string;
  name: string;
  imgUrl: string;
  designer: string;
};

/** The codes of styles that are harder to show than the others. All of them have been ordered. */
export const hardStyles = {
  /** A code that can't stand in an address as it is. */
  signs: 'A&B#1',
  /** Ten colours in six sizes, under a long name. */
  manySkus: '27TX-BASIC',
  /** Colours with the codes 02, 01, 10 and A1. */
  numberedColors: '27CS-UNI',
  /** No picture, no colours, and nobody has written how it is made. */
  bare: '27DY-NEW',
};

const hardOnes: Record<number, Partial<Style>> = {
  1: { code: hardStyles.signs },
  2: {
    code: hardStyles.manySkus,
    name: '重磅精梳棉落肩宽松短袖圆领基础款T恤（男女同款，全年常青，可定制印花）',
    imgUrl: '/pictures/tshirt-0.svg',
  },
  4: {
    code: hardStyles.numberedColors,
    name: '牛津纺制服衬衫',
    imgUrl: '/pictures/shirt-1.svg',
  },
  5: { code: hardStyles.bare, imgUrl: '' },
};

const nouns: Record<Garment, [string, string, string]> = {
  tshirt: ['TX', 'T恤', '短袖 宽松 修身 纯棉 落肩'],
  shirt: ['CS', '衬衫', '亚麻 牛津纺 垂感 宽松 法式'],
  sweater: ['ZZ', '针织衫', '羊毛 圆领 慵懒风 提花 套头'],
  hoodie: ['WY', '卫衣', '连帽 加绒 重磅 休闲 落肩'],
  jacket: ['XZ', '西装外套', '修身 廓形 通勤 休闲 单排扣'],
  coat: ['DY', '大衣', '羊毛 双排扣 中长款 廓形 经典'],
  dress: ['LY', '连衣裙', '收腰 V领 法式 度假风 茶歇'],
  skirt: ['BQ', '半身裙', '百褶 高腰 A字 中长款 伞摆'],
  trousers: ['KZ', '长裤', '直筒 高腰 西装 垂感 九分'],
  shorts: ['DK', '短裤', '抽绳 运动 五分 宽松 棉麻'],
};

export function styles(): Style[] {
  const kinds = Object.keys(garments) as Garment[];
  const designers = people().filter(({ tenant, postion }) => {
    return tenant === brand && postion === '服装设计师';
  });
  return Array.from({ length: 1250 }, (_, i) => {
    const chance = shuffle(i);
    const kind = pick(kinds, chance);
    const look = (chance >> 4) % 84;
    const [letters, noun, words] = nouns[kind];
    return {
      id: id('style', i),
      code: `27${letters}${String(1250 - i).padStart(4, '0')}`,
      name: `${pick(words.split(' '), chance >> 8)}${patternOf(kind, look)}${noun}`,
      imgUrl: `/pictures/${kind}-${look}.svg`,
      designer: pick(designers, chance >> 6).nickName,
      ...hardOnes[i],
    };
  });
}
