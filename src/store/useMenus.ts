import { useStore } from 'zustand';

import { menuStore } from './menuStore';

/** The granted systems or the quick apps, in the form that `Loaded` draws. */
export function useMenus<List extends 'menuList' | 'iconList'>(list: List) {
  const menus = useStore(menuStore);
  const isKnown = (list === 'menuList' ? menus.granted : menus.saved) !== null;
  const isLoading = !isKnown && menus.lastLoad !== null;
  return {
    data: isKnown ? menus[list] : undefined,
    isLoading,
    failure: isKnown || isLoading ? null : '加载失败',
    reload: menus.completeMenus,
  };
}
