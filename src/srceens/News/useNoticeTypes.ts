import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { useStore } from 'zustand';

import type { NoticeType } from '@/services/marketplacecenter/notificationManage';

import { noticeStore } from './noticeStore';

/** The kinds of notices. As long as there are none, they are asked for whenever the screen is shown. */
export function useNoticeTypes(): NoticeType[] {
  const isFocused = useIsFocused();
  useEffect(() => {
    const { menuList, initMenuList } = noticeStore.getState();
    if (isFocused && menuList.length === 0) initMenuList().catch(console.error);
  }, [isFocused]);
  return useStore(noticeStore, ({ menuList }) => menuList);
}
