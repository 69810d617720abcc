import { jsonBody, noParameters } from '@/services/operation';
import type { PagedResult } from '@/services/types';

/** A kind of notice, as the user has set it up. */
export type NoticeType = {
  id: string;
  typeId: string;
  typeName: string | null;
  show: boolean;
  /** The place in the user's order. */
  seq: number;
  /** How many notices there are. */
  total?: number | null;
};

export type NoticeItem = {
  id: string;
  title: string;
  description?: string | null;
  cover?: string | null;
  typeName?: string | null;
  publishDateTime: string;
  readTotal: number;
};

export type NoticeDetail = NoticeItem & {
  /** HTML. */
  content?: string | null;
};

type NoticeQuery = {
  pageIndex: number;
  pageSize: number;
  status: number;
  typeId?: string;
};

type NoticePage = PagedResult<NoticeItem> & { pageIndex?: number; pageSize?: number };

export const getNotificationManageTypeConfigurations = noParameters<NoticeType[]>(
  'GET',
  '/api/marketplacecenter/notification-manage/type-configurations',
  { oms: true },
);
/** Takes the types to show, in the user's order, and resolves to all types. */
export const postNotificationManageConfigurationTypes = jsonBody<string[], NoticeType[]>(
  '/api/marketplacecenter/notification-manage/configuration-types',
  { oms: true },
);
export const postNotificationManageFetchReadContent = jsonBody<{ id: string }, NoticeDetail>(
  '/api/marketplacecenter/notification-manage/fetch-read-content',
);
export const postNotificationManageQuery = jsonBody<NoticeQuery, NoticePage>(
  '/api/marketplacecenter/notification-manage/query',
  { oms: true },
);
