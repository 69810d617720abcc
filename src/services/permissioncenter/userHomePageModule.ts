import { jsonBody, noParameters } from '@/services/operation';

/** A role module that the user keeps on the home, at a place counted from 0. */
export type HomeModule = { moduleId: string; index: number };

export const getUserHomePageModule = noParameters<(HomeModule & { user?: string | null })[]>(
  'GET',
  '/api/permissioncenter/user-home-page-module',
);
export const postUserHomePageModuleSave = jsonBody<{ userHomePageModules: HomeModule[] }, void>(
  '/api/permissioncenter/user-home-page-module/save',
);
