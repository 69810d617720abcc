import { useState } from 'react';
import { useFieldArray, useFormContext } from 'react-hook-form';

import type { ProofingSku } from '@/services/developecenter/proofingOrder';

/** A SKU of an order as a form edits it. A cleared quantity is the empty text. */
export type ProofingSkuLine = Omit<ProofingSku, 'qty'> & { qty?: number | '' | null };

/** The SKU lines in a field of the form around. What is removed can be taken back. */
export function useSkuLines<Line extends ProofingSkuLine>(name: string) {
  const { getValues } = useFormContext();
  const { fields, append, remove } = useFieldArray({ name, keyName: 'key' });
  const [removed, setRemoved] = useState<Line[]>([]);
  return {
    /** As they were added. What has been typed into them since is in the form alone. */
    lines: fields as unknown as (Line & { key: string })[],
    removed,
    remove: (index: number) => {
      setRemoved([...removed, getValues(`${name}.${index}`)]);
      remove(index);
    },
    takeBack: (chosen: Line[]) => {
      // To add no lines would count as a change, too, and wake the buttons of a saved form.
      if (chosen.length === 0) return;
      setRemoved(removed.filter((line) => !chosen.includes(line)));
      append(chosen.map((line) => ({ ...line, qty: 1 })));
    },
  };
}
