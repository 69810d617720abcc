import { jsonBody, query } from '@/services/operation';
import type { ApiResponse } from '@/utils/request';

export type LogisticsTrace = { acceptTime: string | null; acceptStation: string | null };

/** `shipperCode` is the courier's code, `logisticCode` the tracking number. The latest event is last. */
export const postExpressBirdAppserviceFetchLogisticsTrack = jsonBody<
  { shipperCode: string; logisticCode: string },
  { traces?: LogisticsTrace[] | null }
>('/api/oms/express-bird-appservice/fetch-logistics-track', { oms: true });
/** The courier's name, or the bare reply when no courier has such a number. */
export const postExpressBirdAppserviceLogisticCodeDistinguish = query<
  { logisticCode: string },
  string | ApiResponse
>('POST', '/api/oms/express-bird-appservice/logistic-code-distinguish', { oms: true });
