import type { Option } from '@/services/types';

export type ExpressCompany = Option & { key: string };

export type CompanySection = { letter: string; companies: ExpressCompany[] };

/** By the first letter of their codes, with all that begin otherwise under "#" at the end. */
export function companySections(companies: readonly ExpressCompany[]): CompanySection[] {
  const sections = new Map<string, ExpressCompany[]>();
  for (const company of companies) {
    const letter = /^[A-Z]/.exec(codeOf(company))?.[0] ?? '#';
    sections.set(letter, [...(sections.get(letter) ?? []), company]);
  }
  return [...sections]
    .map(([letter, members]) => ({
      letter,
      companies: members.sort((a, b) => compare(codeOf(a), codeOf(b))),
    }))
    .sort(
      (a, b) => Number(a.letter === '#') - Number(b.letter === '#') || compare(a.letter, b.letter),
    );
}

/** The platform has companies without a code. */
const codeOf = ({ value }: { value: string | null }) => (value ?? '').toUpperCase();

const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b));
