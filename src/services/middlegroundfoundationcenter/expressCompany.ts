import { jsonBody } from '@/services/operation';

export type ExpressCompany = { shipperCode: string; shipperName: string };

export const postExpressCompanyGetList = jsonBody<{ status: number }, ExpressCompany[]>(
  '/api/middlegroundfoundationcenter/express-company/get-list',
  { oms: true },
);
