export type Colour<Code> = {
  code: Code;
  /** The indexes of the rows that have this colour. */
  places: number[];
};

/** The colours of some SKUs, in the order in which they first occur. */
export function byColour<Row, Code>(
  rows: readonly Row[],
  codeOf: (row: Row) => Code,
): Colour<Code>[] {
  const colours = new Map<Code, Colour<Code>>();
  rows.forEach((row, place) => {
    const code = codeOf(row);
    const colour = colours.get(code) ?? { code, places: [] };
    colour.places.push(place);
    colours.set(code, colour);
  });
  return [...colours.values()];
}
