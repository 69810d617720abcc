import type { SectionProps } from './types';

/** "增值税(13%)". A rate that is no number stands as it came. */
export function taxText({ taxRateName, taxRateValue }: SectionProps['detail']): string {
  const name = taxRateName || '-';
  if (!taxRateValue) return name;
  // 0.07 times 100 is a little more than 7.
  const percent = Number((Number(taxRateValue) * 100).toFixed(4));
  return `${name}(${percent || taxRateValue}%)`;
}
