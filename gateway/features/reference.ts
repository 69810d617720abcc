import type { Localizations } from '@/services/infrastructurecenter/languageText';
import type { SysControl } from '@/services/infrastructurecenter/sysControl';

import { countries } from '../data/countries';
import { expressCompanies } from '../data/expressCompanies';
import type { Feature } from '../platform';

const texts: Localizations = {
  Trade: {
    Brand: '服装品牌',
    Manufacturer: '服装加工',
    Fabric: '面料纺织',
    Accessories: '辅料配件',
    Printing: '印花绣花',
    Ecommerce: '电商零售',
    Trading: '外贸进出口',
    Other: '其他行业',
  },
  CompanySize: {
    1: '20人以下',
    2: '20-99人',
    3: '100-499人',
    4: '500-999人',
    5: '1000人以上',
  },
};

const controls: Record<string, SysControl> = {
  GlobalAccuracyControl: { sysControlConfigValue: '2' },
};

/** Lists that hardly ever change, and the tenant's settings. */
export const reference: Feature = ({ data }) => ({
  'GET /api/middlegroundfoundationcenter/area/country-with-area-code': () => data(countries),
  'POST /api/middlegroundfoundationcenter/express-company/get-list': () => data(expressCompanies),
  'GET /api/infrastructurecenter/language-text/localizations-by-resource': () => texts,
  'GET /api/infrastructurecenter/sys-control/detail': ({ query }) => controls[query.ConfigKey],
});
