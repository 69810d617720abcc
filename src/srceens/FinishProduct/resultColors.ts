import { resultFigure } from '@/business/QualityCheck/resultFigure';
import { color } from '@/components/theme';

const colors = new Map<string, string>([
  ['合格', color.success],
  ['已通过', color.success],
  ['不合格', color.remove],
  ['未通过', color.remove],
]);

export const toResultFigure = (name: string | null | undefined) =>
  resultFigure(name, colors, color.primary);
