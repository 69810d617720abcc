import type { Feature } from '../platform';
import { account } from './account';
import { costs } from './costs';
import { dictionary } from './dictionary';
import { fileCentre } from './files';
import { messages } from './messages';
import { modules } from './modules';
import { notices } from './notices';
import { partners } from './partners';
import { proofing } from './proofing';
import { proofingTasks } from './proofingTasks';
import { reference } from './reference';
import { reports } from './reports';
import { signIn } from './signIn';
import { staff } from './staff';
import { techPack } from './techPack';

/**
 * What the sample platform can do. A new feature is a file here and an entry below; its sample data is
 * a function in `../data` that makes it once for each running platform:
 *
 * ```ts
 * export const fittings: Feature = ({ data }) => ({
 *   'POST /api/samplecenter/fitting/page-list': ({ body }: Call<PagedQuery>) =>
 *     pagedList(data(sampleFittings), body),
 *   'POST /api/samplecenter/fitting/<id>/cancel': ({ params, user }) => {
 *     const fitting = data(sampleFittings).find(({ id }) => id === params.id);
 *     if (!fitting) return refuse(404, '试衣单不存在');
 *     fitting.status = 2;
 *     logOf(data, fitting.id).push({ …, operatorName: user.nickName, content: '取消了试衣' });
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
];
