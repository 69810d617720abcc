import type { IconName } from '@/components/Icon/glyphs';
import { color } from '@/components/theme';

export const FINISHED = 5;

const colors = new Map<unknown, string>([
  [2, color.remove],
  [3, color.warning],
  [FINISHED, color.success],
]);

/** How a node of the production is marked. Without a glyph it shows its number. */
export function lookOf(status: number | null | undefined): { color: string; icon?: IconName } {
  return {
    color: colors.get(status) ?? color.secondary,
    icon: status === FINISHED ? 'dui' : undefined,
  };
}
