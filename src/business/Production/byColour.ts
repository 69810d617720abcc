export type Colour = {
  code: string;
  /** Of the rows that have this colour, among all rows. */
  places: number[];
};

/** The colours of some SKUs, in the order in which they first occur. */
export function byColour<Row>(rows: readonly Row[], codeOf: (row: Row) => string): Colour[] {
  const colours = new Map<string, Colour>();
  rows.forEach((row, place) => {
    const code = codeOf(row);
    const colour = colours.get(code) ?? { code, places: [] };
    colour.places.push(place);
    colours.set(code, colour);
  });
  return [...colours.values()];
}
