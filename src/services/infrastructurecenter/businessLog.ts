import { jsonBody } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

export type BusinessLogEntry = {
  id: string;
  operationTime?: string | null;
  operatorName?: string | null;
  content: string;
};

export const postBusinessLogGetBusinessLogPaged = jsonBody<
  PagedQuery & { relatedId: string },
  PagedResult<BusinessLogEntry>
>('/api/infrastructurecenter/business-log/get-business-log-paged');
