import { noParameters, query } from '@/services/operation';

/** One node of a system's tree of modules. */
export type RoleModule = {
  id: string;
  /** The module above this one; the first level has none. */
  parentId?: string | null;
  moduleName: string | null;
  /** The name of a glyph, often with "vnweb-" in it. */
  moduleIcon?: string | null;
  /** The route to open: an absolute path ("/oms/calendar") or a bare name ("proofing"). */
  moduleUrl: string;
  children?: RoleModule[] | null;
};

/** A system that the user may work in: "SCM" for the brand's side, "OMS" for the supplier portal. */
export type RoleSystem = {
  systemProductId: string;
  systemProductName: string;
  systemProductKey: string;
  systemId: string;
  roleModules?: RoleModule[] | null;
};

export const getProductModuleRoleModules = query(
  'GET',
  '/api/permissioncenter/product-module/role-modules',
);
export const getProductModuleRoleModulesForMobilePlatform = noParameters<RoleSystem[]>(
  'GET',
  '/api/permissioncenter/product-module/role-modules-for-mobile-platform',
);
