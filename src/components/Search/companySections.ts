import { groupBy, sortBy } from 'es-toolkit';

import type { Option } from '@/services/types';

export type ExpressCompany = Option & { key: string };

export type CompanySection = { letter: string; companies: ExpressCompany[] };

/** By the first letter of their codes, with all that begin otherwise under "#" at the end. */
export function companySections(companies: readonly ExpressCompany[]): CompanySection[] {
  const sections = groupBy(
    sortBy(companies, [codeOf]),
    (company) => /^[A-Z]/.exec(codeOf(company))?.[0] ?? '#',
  );
  return sortBy(
    Object.entries(sections).map(([letter, members]) => ({ letter, companies: members })),
    [({ letter }) => letter === '#', 'letter'],
  );
}

/** The platform has companies without a code. */
const codeOf = ({ value }: { value: string | null }) => (value ?? '').toUpperCase();
