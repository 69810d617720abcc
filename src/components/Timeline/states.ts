import { color } from '@/components/theme';

export const StateTypes = { CURRENT: 'current', NEXT: 'next' } as const;
export type State = (typeof StateTypes)[keyof typeof StateTypes];

export const PointTypes = { BULLET: 'bullet', CIRCLE: 'circle', OUTLINE: 'outline' } as const;
export type PointType = (typeof PointTypes)[keyof typeof PointTypes];

export const LineTypes = { SOLID: 'solid' } as const;

export function getStateColor(state?: State): string {
  return state === 'current' ? color.primary : color.faint;
}
