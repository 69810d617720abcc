import {
  getLanguageTextLocalizationsByResource,
  type Localizations,
} from '@/services/infrastructurecenter/languageText';
import { useLoad } from '@/utils/useLoad';

/** The texts of the trades and company sizes; empty until they are there. */
export function useGetSelectedOptions(): Localizations {
  const query = 'resourceNames=Trade&resourceNames=CompanySize';
  return useLoad(getLanguageTextLocalizationsByResource, query).data ?? {};
}
