import {
  getLanguageTextLocalizationsByResource,
  type Localizations,
} from '@/services/infrastructurecenter/languageText';
import { useLoad } from '@/utils/useLoad';

const query = 'resourceNames=Trade&resourceNames=CompanySize';

/** The texts of the trades and company sizes; none until they are there. */
export function useGetSelectedOptions() {
  const { data, failure, reload } = useLoad(getLanguageTextLocalizationsByResource, query);
  const { Trade, CompanySize }: Localizations = data ?? {};
  return { Trade, CompanySize, askAgain: failure ? reload : undefined };
}
