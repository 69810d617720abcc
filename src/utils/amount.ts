type Amount = number | string | null | undefined;

/** An amount with a fixed number of decimals, rounded half up as on paper. No value counts as 0. */
export function toFixedNumber(value: Amount, places = 2): string {
  const number = Number(value) || 0;
  if (!Number.isFinite(number)) {
    console.error('toFixedNumber方法传入的参数类型不正确!');
    return '';
  }
  const units = Math.round(movePoint(Math.abs(number), places));
  return (Math.sign(number) * movePoint(units, -places)).toFixed(places);
}

/** The same, from ten thousand up in units of 万. */
export function toFixedNumberConvertText(value: Amount, places = 2): string {
  const number = Number(value);
  return number >= 10_000
    ? `${toFixedNumber(number / 10_000, places)}万`
    : toFixedNumber(number, places);
}

/** A ratio in percent: 0.05 is 5. What is no ratio stays as it is. */
export function toPercent(ratio: Amount): Amount {
  return movePoint(Number(ratio), 2) || ratio;
}

/** Times a power of ten, but exact: 1.005 * 100 is a little less than 100.5. */
function movePoint(number: number, places: number): number {
  const [digits, exponent = '0'] = String(number).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}
