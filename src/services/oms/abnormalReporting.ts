import { jsonBody, query } from '@/services/operation';

/** The anomaly that the supplier declared on a statement. */
export type AbnormalDeclaration = {
  id: string;
  /** The statement. */
  orderId: string;
  /** 1 quantities, 2 amounts, 3 other. */
  operationContent: number | string;
  exceptionDescription: string | null;
  filePaths?: string[] | null;
  /** In the order of `filePaths`, perhaps fewer. */
  fileIds?: string[] | null;
};

export const getAbnormalReportingAbnormalDeclaration = query<
  { orderId: string },
  AbnormalDeclaration
>('GET', '/api/oms/abnormal-reporting/abnormal-declaration', { oms: true });
export const postAbnormalReportingReportAnAnomaly = jsonBody(
  '/api/oms/abnormal-reporting/report-an-anomaly',
  { oms: true },
);
