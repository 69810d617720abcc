type Ratio = number | string | null | undefined;

/** 0.05 is 5. What is no ratio stays as it is. */
export function toPercent(ratio: Ratio): Ratio {
  // 0.07 * 100 is a little more than 7: the last digits of a product aren't its own.
  const percent = Number((Number(ratio) * 100).toPrecision(15));
  return percent || ratio;
}
