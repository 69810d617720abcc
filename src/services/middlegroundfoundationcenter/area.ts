import { noParameters } from '@/services/operation';

export type CountryPhoneArea = {
  name: string;
  /** The dialling code, without "+". */
  phoneArea: string;
  /** Such as "CN". */
  code: string;
};

export const getAreaCountryWithAreaCode = noParameters<CountryPhoneArea[]>(
  'GET',
  '/api/middlegroundfoundationcenter/area/country-with-area-code',
);
