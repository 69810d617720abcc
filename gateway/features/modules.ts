import type { RoleSystem } from '@/services/permissioncenter/productModule';
import type {
  HomeModule,
  postUserHomePageModuleSave,
} from '@/services/permissioncenter/userHomePageModule';

import { homeModules, roleSystems } from '../data/modules';
import type { Call, Feature, Sent } from '../platform';

/** What the user may open, and which of it stands on the home. */
export const modules: Feature = ({ data }) => ({
  'GET /api/permissioncenter/product-module/role-modules-for-mobile-platform': ({
    user,
  }): RoleSystem[] => roleSystems(user.tenant),
  'GET /api/permissioncenter/user-home-page-module': ({ user }): HomeModule[] =>
    data(homeModules).get(user.id) ?? [],
  'POST /api/permissioncenter/user-home-page-module/save': ({
    user,
    body,
  }: Call<Sent<typeof postUserHomePageModuleSave>>) => {
    data(homeModules).set(user.id, body.userHomePageModules);
  },
});
