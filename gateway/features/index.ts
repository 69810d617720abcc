import type { Feature } from '../platform';
import { account } from './account';
import { costs } from './costs';
import { dictionary } from './dictionary';
import { fileCentre } from './files';
import { finishProductQc } from './finishProductQc';
import { internalAudit } from './internalAudit';
import { messages } from './messages';
import { modules } from './modules';
import { notices } from './notices';
import { omsDeliveries } from './omsDeliveries';
import { omsOrders } from './omsOrders';
import { omsProduction } from './omsProduction';
import { omsReconciliation } from './omsReconciliation';
import { omsTasks } from './omsTasks';
import { orderFollow } from './orderFollow';
import { otherQc } from './otherQc';
import { partners } from './partners';
import { payables } from './payables';
import { products } from './products';
import { proofing } from './proofing';
import { proofingReviews } from './proofingReviews';
import { proofingTasks } from './proofingTasks';
import { purchaseOrders } from './purchaseOrders';
import { reference } from './reference';
import { reports } from './reports';
import { sampleCirculation } from './sampleCirculation';
import { samples } from './samples';
import { signIn } from './signIn';
import { staff } from './staff';
import { supplierDirectory } from './supplierDirectory';
import { techPack } from './techPack';
import { warehouses } from './warehouses';

/**
 * What the sample platform can do. A new feature is a file here and an entry below; its sample data is
 * a function in `../data` that makes it once for each running platform. `../records` has what features
 * repeat; what several of them show (purchase orders, styles, people) is in `../data` once.
 *
 * ```ts
 * export const fittings: Feature = ({ data }) => ({
 *   'POST /api/samplecenter/fitting/page-list': ({ body }: Call<PagedQuery>) =>
 *     pagedList(data(sampleFittings), body),
 *   'POST /api/samplecenter/fitting/<id>/cancel': ({ params, user }) => {
 *     const fitting = found(data(sampleFittings), params.id, '试衣单');
 *     moveOn([fitting], 'status', [0, 1], 2);
 *     writeLog(data, fitting.id, user, '取消了试衣');
 *   },
 * });
 * ```
 */
export const features: Feature[] = [
  signIn,
  account,
  staff,
  modules,
  dictionary,
  reference,
  messages,
  notices,
  fileCentre,
  partners,
  proofing,
  techPack,
  costs,
  proofingTasks,
  reports,
  products,
  purchaseOrders,
  warehouses,
  proofingReviews,
  finishProductQc,
  otherQc,
  samples,
  sampleCirculation,
  omsTasks,
  omsDeliveries,
  omsOrders,
  omsProduction,
  omsReconciliation,
  orderFollow,
  internalAudit,
  payables,
  supplierDirectory,
];
