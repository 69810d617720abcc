import { flattenObject } from 'es-toolkit';
import type { UseFormReturn } from 'react-hook-form';

import type { PickerOption } from '@/components/Picker/options';

type Source = PickerOption['value'];

/** The part of a report's form that a data source needs. */
export type Sourced = {
  /** The `id` of the chosen node in the list that the node was chosen from. */
  chosenId?: string;
  source?: Source;
  /** What was asked last, until the answer is there. */
  asked?: { chosenId: string; source: Source; key: symbol };
};

/** Asks how many pieces a source knows of for a node. They come under the names of the form's fields. */
export type LoadFigures = (chosenId: string, source: Source) => Promise<object | null>;

/** The figures of the chosen source are still on their way. */
export const isFilling = ({ chosenId, source, asked }: Sourced): boolean =>
  asked !== undefined && asked.chosenId === chosenId && asked.source === source;

/**
 * Fills in the quantities from a source. The reply is dropped if another source or node was chosen since, and
 * doesn't replace what was typed since.
 */
export async function fillFrom(
  source: Source,
  { getValues, setValue }: UseFormReturn<Sourced>,
  load: LoadFigures,
): Promise<void> {
  setValue('source', source);
  const chosenId = getValues('chosenId');
  if (!chosenId) return;
  const key = Symbol();
  setValue('asked', { chosenId, source, key });
  const before = flattenObject(getValues());
  const isLast = () => getValues('asked')?.key === key;
  try {
    const figures = flattenObject((await load(chosenId, source)) ?? {});
    if (!isLast() || !isFilling(getValues())) return;
    const now = flattenObject(getValues());
    for (const [name, figure] of Object.entries(figures)) {
      if (now[name] === before[name]) setValue(name as 'source', figure as Source);
    }
  } finally {
    if (isLast()) setValue('asked', undefined);
  }
}
