import type { FigureCell } from '@/components/InfoCard/FigureCells';
import { color } from '@/components/theme';

/** The result of a check among its figures. Each kind of check has colours of its own for the names. */
export const resultFigure = (
  name: string | null | undefined,
  colors: ReadonlyMap<string, string>,
  otherColor: string = color.text,
): FigureCell => ({
  title: '质检结果',
  value: name || '-',
  color: name ? (colors.get(name) ?? otherColor) : color.secondary,
});
