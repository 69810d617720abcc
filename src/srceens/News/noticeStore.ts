import {
  getNotificationManageTypeConfigurations,
  postNotificationManageConfigurationTypes,
  type NoticeType,
} from '@/services/marketplacecenter/notificationManage';
import { createPersonalStore } from '@/store/personal';
import { asList } from '@/utils/asList';
import type { NoData } from '@/utils/request';
import { asText } from '@/utils/text';

type NoticeState = {
  /** The kinds of notices, in the user's order. */
  menuList: NoticeType[];
  initMenuList: () => Promise<void>;
  /** Takes the types to show, in their order. */
  saveNoticeSetting: (typeIds: string[]) => Promise<void>;
};

const readTypes = (reply: NoticeType[] | NoData): NoticeType[] =>
  asList(reply).flatMap((type) =>
    type?.typeId ? { ...type, typeName: asText(type.typeName) } : [],
  );

export const noticeStore = createPersonalStore<NoticeState>((set) => ({
  menuList: [],
  initMenuList: async () => {
    const types = await getNotificationManageTypeConfigurations();
    set({ menuList: readTypes(types) });
  },
  saveNoticeSetting: async (typeIds) => {
    const types = await postNotificationManageConfigurationTypes(typeIds);
    set({ menuList: readTypes(types).sort((a, b) => a.seq - b.seq) });
  },
}));
