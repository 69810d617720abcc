import type { Option } from '@/services/types';

import type { StatusOption } from './StatusWrapper';

/**
 * The options of a filter, from the table that the tag reads: all states, or some in an order of their
 * own. Their values are texts, as the platform expects them of a filter.
 */
export function choicesOf<Value>(
  states: readonly StatusOption<Value>[],
  values: readonly Value[] = states.map(({ value }) => value),
): Option[] {
  return values.flatMap((value) =>
    states
      .filter((state) => state.value === value)
      .map(({ label }) => ({ label, value: String(value) })),
  );
}
