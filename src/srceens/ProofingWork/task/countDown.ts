/**
 * "27:05:09": what is left until a time, less the second that has begun. Hours run on past 24. Nothing
 * in the last second, and without a time.
 */
export function countDownText(until: string | null | undefined, now: number): string | null {
  const rest = Math.trunc((Date.parse(until ?? '') - now) / 1000) - 1;
  if (!(rest > 0)) return null;
  const two = (part: number) => String(part).padStart(2, '0');
  return `${Math.floor(rest / 3600)}:${two(Math.floor(rest / 60) % 60)}:${two(rest % 60)}`;
}
