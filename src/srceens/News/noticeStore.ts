import {
  getNotificationManageTypeConfigurations,
  postNotificationManageConfigurationTypes,
  type NoticeType,
} from '@/services/marketplacecenter/notificationManage';
import { createPersonalStore } from '@/store/personal';
import { isWithoutData } from '@/utils/request';

type NoticeState = {
  /** The kinds of notices, in the user's order. */
  menuList: NoticeType[];
  initMenuList: () => Promise<void>;
  /** Takes the types to show, in their order. */
  saveNoticeSetting: (typeIds: string[]) => Promise<void>;
};

export const noticeStore = createPersonalStore<NoticeState>((set) => ({
  menuList: [],
  initMenuList: async () => {
    const types = await getNotificationManageTypeConfigurations();
    set({ menuList: isWithoutData(types) ? [] : types });
  },
  saveNoticeSetting: async (typeIds) => {
    const types = await postNotificationManageConfigurationTypes(typeIds);
    set({ menuList: isWithoutData(types) ? [] : [...types].sort((a, b) => a.seq - b.seq) });
  },
}));
