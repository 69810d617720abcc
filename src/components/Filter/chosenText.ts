import type { FilterValues } from '@/components/BaseList/query';

import type { FilterOption } from './options';

type Value = FilterValues[string];

export const hasChoice = (value: Value) => (Array.isArray(value) ? value.length > 0 : !!value);

/** What the button of a drop-down says: its title, or what is chosen. */
export function chosenText(title: string, value: Value, options: readonly FilterOption[]): string {
  if (!hasChoice(value)) return title;
  const [first, ...others] = [value].flat();
  const label = options.find((option) => option.value === first)?.label ?? '';
  return others.length > 0 ? `${label}等` : label;
}
