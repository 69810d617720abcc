import type { ReactNode } from 'react';

import { Desc } from '@/components/InfoCard/Desc';

type Props = { figures: { label: string; value: ReactNode }[]; span?: 3 | 4 };

/** Figures of a sheet, as the platform sends them. One that is missing leaves its line free. */
export function Figures({ figures, span }: Props) {
  const options = figures.map(({ label, value }) => ({
    label,
    value: value || value === 0 ? value : ' ',
  }));
  return <Desc span={span} options={options} />;
}
