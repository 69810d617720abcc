import type { BusinessLogEntry } from '@/services/infrastructurecenter/businessLog';

import type { Data } from '../platform';
import type { User } from './people';
import { at, id, now, pick, shuffle } from './sample';

const logs = () => new Map<string, BusinessLogEntry[]>();

/** The history of any record, always the same at first. */
export function logOf(data: Data, recordId: string): BusinessLogEntry[] {
  const log = data(logs).get(recordId) ?? earlierSteps(recordId);
  data(logs).set(recordId, log);
  return log;
}

/** Adds what somebody has just done: `writeLog(data, order.id, user, '审核了采购单')`. */
export function writeLog(data: Data, recordId: string, { nickName }: User, content: string) {
  const log = logOf(data, recordId);
  log.push({
    id: id('log', recordId, log.length),
    operationTime: now(),
    operatorName: nickName,
    content,
  });
}

const steps =
  '创建了单据 修改了基本信息 上传了附件 提交了审核 审核通过 修改了交期 添加了备注'.split(' ');
const names = '林晓 周敏 苏雨桐 江一帆 唐悦'.split(' ');

function earlierSteps(recordId: string): BusinessLogEntry[] {
  const chance = shuffle(parseInt(recordId.slice(0, 6), 16) || 0);
  return steps.slice(0, 3 + (chance % 5)).map((content, i) => ({
    id: id('log', recordId, i),
    operationTime: at(i - 12, `${10 + ((chance + i) % 8)}:${10 + ((chance >> i) % 50)}`),
    operatorName: pick(names, chance + i),
    content,
  }));
}
