import { basicData } from './basicData';
import { id, pick, shuffle } from './sample';
import { hardStyles, type Style } from './styles';

/** A colour of a style in one size. */
export type StyleSku = {
  id: string;
  code: string;
  colorId: string;
  colorCode: string;
  colorName: string;
  sizeId: string;
  sizeCode: string;
  sizeName: string;
  /** The body that it fits, as labels name it. Styles with one cut for all bodies have none. */
  shapeCode: string;
  shapeName: string;
};

const colors = basicData().filter(({ basicDataGroupCodeName }) => {
  return basicDataGroupCodeName === 'Color';
});

const shapes: Record<string, string> = {
  XS: '150/76A',
  S: '155/80A',
  M: '160/84A',
  L: '165/88A',
  XL: '170/92A',
  XXL: '175/96A',
};

/** Places in the list of colours, with the codes that the style gives them. */
function colorsOf({ id: styleId, code, imgUrl }: Pick<Style, 'id' | 'code' | 'imgUrl'>) {
  const toColor = (place: number, colorCode = `C${String(place + 1).padStart(3, '0')}`) => {
    const { id: colorId, basicDataName: colorName } = pick(colors, place);
    return { colorId, colorCode, colorName };
  };
  if (code === hardStyles.bare) return [];
  if (code === hardStyles.numberedColors) {
    return ['02', '01', '10', 'A1'].map((colorCode, i) => toColor(i * 2, colorCode));
  }
  if (code === hardStyles.manySkus) return Array.from({ length: 10 }, (_, i) => toColor(i));
  // The number of a picture picks its colour in the same order.
  const look = Number(/\d+/.exec(imgUrl)?.[0] ?? 0);
  const count = 2 + (shuffle(parseInt(styleId.slice(0, 6), 16)) % 2);
  return Array.from({ length: count }, (_, i) => toColor((look + i * 5) % colors.length));
}

/** Colour by colour, from the smallest size to the largest. */
export function skusOfStyle(style: Pick<Style, 'id' | 'code' | 'imgUrl'>): StyleSku[] {
  const sizes =
    style.code === hardStyles.manySkus ? Object.keys(shapes) : Object.keys(shapes).slice(1, 5);
  const hasShapes = parseInt(style.id.slice(0, 6), 16) % 3 !== 0;
  return colorsOf(style).flatMap(({ colorId, colorCode, colorName }, i) =>
    sizes.map((size) => ({
      id: id('sku', style.id, i, size),
      code: `${style.code}${String(i + 1).padStart(2, '0')}${size}`,
      colorId,
      colorCode,
      colorName,
      sizeId: id('size', size),
      sizeCode: size,
      sizeName: size,
      shapeCode: hasShapes ? shapes[size] : '',
      shapeName: hasShapes ? shapes[size] : '',
    })),
  );
}
