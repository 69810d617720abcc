import { createHash } from 'node:crypto';

/** The same id for the same words, in every run. */
export function id(...words: (string | number)[]): string {
  const hash = createHash('md5').update(words.join('/')).digest('hex');
  return hash.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
}

/** One of the list: any number gives one, and neighbouring numbers give different ones. */
export function pick<Item>(list: readonly Item[], n: number): Item {
  return list[Math.abs(Math.trunc(n)) % list.length];
}

/** Mixes a number well, for choices that shall not look like counting. */
export function shuffle(n: number): number {
  const mixed = Math.imul((n + 1) ^ ((n + 1) >>> 15), 0x2c1b3c6d);
  return (mixed ^ (mixed >>> 12)) >>> 1;
}

/**
 * A time as the platform writes it, counted from today so that the samples never grow old: `at(-1,
 * '18:30')` was yesterday evening in Shanghai.
 */
export function at(days: number, clock = '00:00'): string {
  const shanghai = new Date(Date.now() + 8 * 3_600_000).toISOString().slice(0, 10);
  const time = Date.parse(`${shanghai}T${clock}:00+08:00`) + days * 86_400_000;
  return toText(time);
}

export const now = () => toText(Date.now());

/** The day of a time in Shanghai, as "YYYY-MM-DD". A day alone stays as it is. */
export const dayOf = (time: string) =>
  time.length === 10 ? time : new Date(Date.parse(time) + 8 * 3_600_000).toISOString().slice(0, 10);

const toText = (time: number) => `${new Date(time).toISOString().slice(0, 19)}Z`;
