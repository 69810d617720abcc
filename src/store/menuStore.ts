import { sortBy } from 'es-toolkit/array/sortBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { createStore } from 'zustand/vanilla';

import {
  getProductModuleRoleModulesForMobilePlatform,
  type RoleModule,
  type RoleSystem,
} from '@/services/permissioncenter/productModule';
import { getUserHomePageModule } from '@/services/permissioncenter/userHomePageModule';
import { asList } from '@/utils/asList';
import type { NoData, RequestOptions } from '@/utils/request';

import { configStore } from './configStore';
import { globalStore } from './globalStore';
import { persist } from './persist';
import { createPersonalStore } from './personal';

/** A module as the screens read it. */
export type MenuModule = Omit<RoleModule, 'children'> & {
  /** Where a tap leads. */
  link?: string;
  /** The module is one of the quick apps of the home. */
  isFixed?: boolean;
  children?: MenuModule[] | null;
};

export type MenuSystem = Omit<RoleSystem, 'roleModules'> & { roleModules?: MenuModule[] | null };

type SavedModule = Exclude<Awaited<ReturnType<typeof getUserHomePageModule>>, NoData>[number];

/** What the platform has said last; null for what it has not said yet. */
type Replies = { granted: RoleSystem[] | null; saved: SavedModule[] | null };

type MenuState = Replies & {
  /** Cleared while a card is dragged in the quick-app editor. */
  scrollEnabled: boolean;
  menuList: MenuSystem[];
  /** The quick apps of the home, in their order. */
  iconList: MenuModule[];
  /** The quick apps as the editor is changing them. */
  editMenuList: MenuModule[];
  /** The home shows the quick apps as a grid instead of a strip. */
  isEdit: boolean;
  /** The load that was started last, unless it has failed. */
  lastLoad: Promise<unknown> | null;
  /**
   * Loads everything anew. It rejects when one of the two calls fails, but what the other one has
   * brought is there.
   */
  getProductModuleRoleModules: (options?: Pick<RequestOptions, 'isQuiet'>) => Promise<void>;
  /** Waits for the last load, and loads again if that has failed. Never rejects. */
  completeMenus: () => Promise<void>;
  /** Shows what this session had in the last run, until the platform answers. Tells if it had any. */
  recallMenus: () => boolean;
};

type LastMenus = Replies & {
  /** A number made from the token. It tells whose menus these are, without storing the token itself. */
  session: number;
};

/** What the next start shows until the platform has answered. */
const lastMenus = createStore<LastMenus>(() => ({ session: 0, granted: null, saved: null }));
persist('menuStore', lastMenus);

/** Both lists start as this one: as long as they are the same, nobody has edited anything. */
const none: MenuModule[] = [];

export const menuStore = createPersonalStore<MenuState>((set, get) => {
  const show = (replies: Replies, isAsked = false) => {
    const { menuList, iconList } = listsOf(replies);
    // A load that nobody has asked for doesn't replace what somebody is choosing at this moment.
    const isEdited = !isAsked && get().editMenuList !== get().iconList;
    set({ ...replies, menuList, iconList, ...(!isEdited && { editMenuList: iconList }) });
    configStore.setState({ menuList });
  };
  return {
    granted: null,
    saved: null,
    scrollEnabled: true,
    menuList: [],
    iconList: none,
    editMenuList: none,
    isEdit: false,
    lastLoad: null,

    getProductModuleRoleModules: async (options) => {
      const session = markOf(globalStore.getState().token);
      // Every start waits for both, so they travel together.
      const lastLoad = Promise.allSettled([
        getProductModuleRoleModulesForMobilePlatform(options),
        getUserHomePageModule(options),
      ]);
      set({ lastLoad });
      const answers = await lastLoad;
      // Another load has been started since, perhaps for somebody else.
      if (get().lastLoad !== lastLoad) return;
      const replies = {
        granted: listIn(answers[0]) ?? get().granted,
        saved: listIn(answers[1]) ?? get().saved,
      };
      show(replies, !options?.isQuiet);
      lastMenus.setState({ session, ...replies });
      const failed = answers.find((answer) => answer.status === 'rejected');
      if (!failed) return;
      set({ lastLoad: null });
      throw failed.reason;
    },

    completeMenus: async () => {
      const { lastLoad, getProductModuleRoleModules } = get();
      await (lastLoad ?? getProductModuleRoleModules({ isQuiet: true }).catch(console.warn));
    },

    recallMenus: () => {
      const { session, ...replies } = lastMenus.getState();
      const isOwn = session === markOf(globalStore.getState().token);
      if (isOwn) show(replies);
      return isOwn && replies.granted !== null;
    },
  };
});

// Only a start without any menus keeps a call waiting.
configStore.setState({
  findSystems: async () => {
    const { granted, completeMenus } = menuStore.getState();
    if (!granted) await completeMenus();
  },
});

const listIn = <Item>(answer: PromiseSettledResult<Item[] | NoData>): Item[] | null =>
  answer.status === 'fulfilled' ? asList(answer.value) : null;

function markOf(token: string): number {
  let mark = 0;
  for (let i = 0; i < token.length; i += 1) mark = (Math.imul(mark, 31) + token.charCodeAt(i)) | 0;
  return mark;
}

function listsOf({ granted, saved }: Replies): Pick<MenuState, 'menuList' | 'iconList'> {
  const systems = granted ?? [];
  const chosen = chosenApps(systems, saved ?? []);
  // Until the saved choice has come, nobody knows that it is empty.
  const iconList = chosen.length > 0 || !saved ? chosen : defaultApps(systems);
  const menuList = systems.map((system) => ({
    ...system,
    roleModules: setListFixed(asList(system.roleModules).map(cleanIcon), iconList),
  }));
  return { menuList, iconList };
}

/** Every module of every system, each before those below it. */
export function createBaseTreeData(systems: MenuSystem[] | undefined): MenuModule[] {
  const flatten = (modules: MenuModule[] | null | undefined): MenuModule[] =>
    asList(modules).flatMap((module) => [module, ...flatten(module.children)]);
  return (systems ?? []).flatMap((system) => flatten(system.roleModules));
}

/** Copies of the modules, at every depth marked as quick app or not. */
function setListFixed(
  modules: MenuModule[] | null | undefined,
  iconList: MenuModule[],
): MenuModule[] {
  return asList(modules).map((module) => ({
    ...module,
    isFixed: iconList.some((icon) => icon.id === module.id),
    children: setListFixed(module.children, iconList),
  }));
}

function chosenApps(systems: MenuSystem[], saved: SavedModule[]): MenuModule[] {
  const modules = createBaseTreeData(systems);
  return sortBy(saved, [({ user }) => user ?? '', ({ index }) => Number(index)])
    .flatMap(({ moduleId }) => modules.find((module) => module.id === moduleId) ?? [])
    .map(asQuickApp);
}

/** Somebody who has chosen nothing gets the second level of every system. */
function defaultApps(systems: MenuSystem[]): MenuModule[] {
  const modules = systems
    .flatMap((system) => asList(system.roleModules))
    .flatMap((module) => asList(module.children));
  // Two systems of one product have the same modules.
  return uniqBy(modules, (module) => module.id || module).map(asQuickApp);
}

function asQuickApp(module: MenuModule): MenuModule {
  return { ...cleanIcon(module), link: module.moduleUrl, isFixed: true };
}

/** The platform names glyphs with the prefix of the icon font's style sheet. */
function cleanIcon(module: MenuModule): MenuModule {
  return { ...module, moduleIcon: module.moduleIcon?.replaceAll('vnweb-', '') };
}
