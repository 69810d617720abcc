import { queryText } from '@/services/operation';

/** For each resource such as "Trade", what its keys are called. */
export type Localizations = { [resource: string]: Record<string, string> | null | undefined };

/** Takes "resourceNames=" once for each resource. */
export const getLanguageTextLocalizationsByResource = queryText<Localizations>(
  '/api/infrastructurecenter/language-text/localizations-by-resource',
);
