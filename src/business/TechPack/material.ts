import type { MaterialAmount, MaterialColor } from '@/services/oms/informationPackage';

type Text = string | null | undefined;
type Measure = number | string | null | undefined;

/** One line of a bill of materials. */
export type Material = {
  id?: Text;
  mtCode: Text;
  mtName: Text;
  imgUrl?: Text;
  /** What tells the material types apart. */
  typeKey: string;
  mtTypeName?: Text;
  purchaseTypeName?: Text;
  usePosition?: Text;
  unitName?: Text;
  /** The width in centimetres. */
  range?: Measure;
  /** In grams for a square metre. */
  gramWeight?: Measure;
  supplierCode?: Text;
  supplierName?: Text;
  colors?: MaterialColor[] | null;
  amounts?: MaterialAmount[] | null;
};

type MaterialType = { key: string; name: Text; count: number };

/** The types that occur, in the order of their first materials. */
export function typesOf(materials: readonly Material[]): MaterialType[] {
  const types = new Map<string, MaterialType>();
  for (const { typeKey, mtTypeName } of materials) {
    const type = types.get(typeKey) ?? { key: typeKey, name: mtTypeName, count: 0 };
    types.set(typeKey, { ...type, count: type.count + 1 });
  }
  return [...types.values()];
}
