import { asList } from '@/utils/asList';

type Measure = number | string | null;

export type SizeCell = {
  sizeName?: string | null;
  sizeData?: Measure;
  /** 1 before washing, 2 after. */
  washType?: number | null;
};

/** The cells side by side, under the washing state that they belong to. */
export type SizeLine = { label?: string; cells: readonly SizeCell[] };

const washings = [
  { washType: 1, label: '洗水前' },
  { washType: 2, label: '洗水后' },
];

/** Says whether a value was measured before or after washing, if the instruction tells these apart. */
export const washingOf = (washType: number | null | undefined): string | undefined =>
  washings.find((washing) => washing.washType === washType)?.label;

/** One line for each washing state that the instruction tells apart, or one for all values. */
export function toSizeLines(
  selectedWashType: number[] | null | undefined,
  details: SizeCell[] | null | undefined,
): SizeLine[] {
  const cells = sortSizes(asList(details));
  const selected = asList(selectedWashType);
  if (selected.length === 0) return [{ cells }];
  return washings
    .filter(({ washType }) => selected.includes(washType))
    .map(({ washType, label }) => ({
      label,
      cells: cells.filter((cell) => cell.washType === washType),
    }));
}

const ranks = ['S', 'M', 'L', 'XXL'];
const rankOf = ({ sizeName }: SizeCell) => ranks.indexOf(sizeName ?? '');

/** Four sizes always stand in the order of `ranks`; every other size keeps its place among them. */
function sortSizes(cells: readonly SizeCell[]): SizeCell[] {
  const ranked = cells
    .filter((cell) => rankOf(cell) >= 0)
    .sort((one, other) => rankOf(one) - rankOf(other))
    .values();
  return cells.map((cell) => (rankOf(cell) >= 0 ? ranked.next().value! : cell));
}
