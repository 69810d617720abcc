import type {
  postNotificationManageConfigurationTypes,
  postNotificationManageFetchReadContent,
  postNotificationManageQuery,
} from '@/services/marketplacecenter/notificationManage';

import { noticeChoices, notices as sampleNotices, noticeTypes } from '../data/notices';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Reply, type Sent } from '../platform';

export const notices: Feature = ({ data }) => {
  const published = () => data(sampleNotices).filter(({ status }) => status === 3);
  const typesFor = (userId: string) => noticeTypes(published(), data(noticeChoices).get(userId));

  return {
    'GET /api/marketplacecenter/notification-manage/type-configurations': ({ user }) =>
      typesFor(user.id),
    'POST /api/marketplacecenter/notification-manage/configuration-types': ({
      user,
      body,
    }: Call<Sent<typeof postNotificationManageConfigurationTypes>>) => {
      data(noticeChoices).set(user.id, body);
      return typesFor(user.id);
    },
    'POST /api/marketplacecenter/notification-manage/query': ({
      body,
    }: Call<Sent<typeof postNotificationManageQuery>>): Reply<
      typeof postNotificationManageQuery
    > => {
      const { pageIndex, pageSize } = body;
      const page = pagedList(data(sampleNotices), body, {
        status: (notice, status) => notice.status === status,
        typeId: (notice, typeId) => notice.typeId === typeId,
      });
      const items = page.items.map(({ content, ...item }) => item);
      return { ...page, items, pageIndex, pageSize };
    },
    'POST /api/marketplacecenter/notification-manage/fetch-read-content': ({
      body: { id },
    }: Call<Sent<typeof postNotificationManageFetchReadContent>>) => {
      const notice = published().find((one) => one.id === id);
      if (!notice) return refuse(404, '公告不存在或已撤回');
      notice.readTotal += 1;
      return notice;
    },
  };
};
