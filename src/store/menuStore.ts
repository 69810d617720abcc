import {
  getProductModuleRoleModulesForMobilePlatform,
  type RoleModule,
  type RoleSystem,
} from '@/services/permissioncenter/productModule';
import { getUserHomePageModule } from '@/services/permissioncenter/userHomePageModule';
import { asList } from '@/utils/asList';
import type { NoData } from '@/utils/request';

import { configStore } from './configStore';
import { createPersonalStore } from './personal';

/** A module as the screens read it. */
export type MenuModule = Omit<RoleModule, 'children'> & {
  /** Where a tap leads. */
  link?: string;
  /** It is one of the quick apps of the home. */
  isFixed?: boolean;
  children?: MenuModule[] | null;
};

export type MenuSystem = Omit<RoleSystem, 'roleModules'> & { roleModules?: MenuModule[] | null };

type MenuState = {
  /** Cleared while a card is dragged in the quick-app editor. */
  scrollEnabled: boolean;
  menuList: MenuSystem[];
  /** The quick apps of the home, in their order. */
  iconList: MenuModule[];
  /** The quick apps as the editor is changing them. */
  editMenuList: MenuModule[];
  /** The home shows the quick apps as a grid instead of a strip. */
  isEdit: boolean;
  getProductModuleRoleModules: () => Promise<void>;
};

export const menuStore = createPersonalStore<MenuState>((set) => ({
  scrollEnabled: true,
  menuList: [],
  iconList: [],
  editMenuList: [],
  isEdit: false,
  getProductModuleRoleModules: async () => {
    // Every start waits for both, so they travel together.
    const [granted, saved] = await Promise.all([
      getProductModuleRoleModulesForMobilePlatform(),
      getUserHomePageModule(),
    ]);
    const systems = asList(granted);
    const chosen = chosenApps(systems, asList(saved));
    const iconList = chosen.length > 0 ? chosen : defaultApps(systems);
    const menuList = systems.map((system) => ({
      ...system,
      roleModules: setListFixed(system.roleModules?.map(cleanIcon), iconList),
    }));
    set({ menuList, iconList, editMenuList: iconList });
    configStore.setState({ menuList });
  },
}));

/** Every module of every system, each before those below it. */
export function createBaseTreeData(systems: MenuSystem[] | undefined): MenuModule[] {
  const flatten = (modules: MenuModule[] | null | undefined): MenuModule[] =>
    (modules ?? []).flatMap((module) => [module, ...flatten(module.children)]);
  return (systems ?? []).flatMap((system) => flatten(system.roleModules));
}

/** Copies of the modules, at every depth marked as quick app or not. */
function setListFixed(
  modules: MenuModule[] | null | undefined,
  iconList: MenuModule[],
): MenuModule[] | undefined {
  return modules?.map((module) => ({
    ...module,
    isFixed: iconList.some((icon) => icon.id === module.id),
    children: setListFixed(module.children, iconList),
  }));
}

type SavedModules = Exclude<Awaited<ReturnType<typeof getUserHomePageModule>>, NoData>;

function chosenApps(systems: MenuSystem[], saved: SavedModules): MenuModule[] {
  const modules = createBaseTreeData(systems);
  return [...saved]
    .sort((a, b) => compare(a.user, b.user) || a.index - b.index)
    .flatMap(({ moduleId }) => modules.filter((module) => module.id === moduleId))
    .map(asQuickApp);
}

/** Somebody who has chosen nothing gets the second level of every system. */
function defaultApps(systems: MenuSystem[]): MenuModule[] {
  return systems
    .flatMap((system) => system.roleModules ?? [])
    .flatMap((module) => module.children ?? [])
    .map(asQuickApp);
}

function asQuickApp(module: MenuModule): MenuModule {
  return { ...cleanIcon(module), link: module.moduleUrl, isFixed: true };
}

/** The platform names glyphs with the prefix of the icon font's style sheet. */
function cleanIcon(module: MenuModule): MenuModule {
  return { ...module, moduleIcon: module.moduleIcon?.replaceAll('vnweb-', '') };
}

function compare(a: string | null | undefined, b: string | null | undefined): number {
  if (a === b) return 0;
  return (a ?? '') < (b ?? '') ? -1 : 1;
}
