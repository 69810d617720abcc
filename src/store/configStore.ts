import { createStore } from 'zustand/vanilla';

import type { RoleSystem } from '@/services/permissioncenter/productModule';
import { settings } from '@/utils/settings';

import { onNextPerson } from './personal';

type UpdateVersion = `${'ios' | 'android'}${'Force' | 'Negotiate'}UpdateVersion`;

export type ProjectConfig = { baseUrl: string; environmentType: string } & {
  [version in UpdateVersion]?: string;
};

type ConfigState = {
  menuList: RoleSystem[];
  projectConfig: ProjectConfig;
  /** The id that requests for a system carry; empty until the role modules are loaded. */
  getHeaderSystemId: (key: string) => string;
  /** Resolves when the role modules are there, or can't be had now. The menu store knows how. */
  findSystems: () => Promise<void>;
  getProjectConfig: () => Promise<void>;
};

export const configStore = createStore<ConfigState>((_set, get) => ({
  menuList: [],
  projectConfig: { baseUrl: settings.baseUrl, environmentType: settings.environmentType },
  getHeaderSystemId: (key) =>
    get()
      .menuList.filter((system) => system.systemProductKey === key)
      .at(-1)?.systemId ?? '',
  findSystems: async () => {},
  // The configuration is the build's own; a platform that hands one out would be asked here.
  getProjectConfig: async () => {},
}));

onNextPerson(() => configStore.setState({ menuList: [] }));
