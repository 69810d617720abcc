import { color } from '@/components/theme';

/** How far a node, a task or one SKU of it is. */
export const IProgress = { NOTSTARTED: 0, INPROGRESS: 1, PAUSED: 2, COMPLETED: 3 } as const;

const pending = require('../../../assets/proofing_pending.png');

type ProgressState = { text: string; color: string; picture: number; badge: number };

/** How each state of `IProgress` looks. `badge` is a smaller form of `picture`. */
export const colorObj: { [progress: number]: ProgressState | undefined } = {
  [IProgress.NOTSTARTED]: {
    text: '未开始',
    color: color.secondary,
    picture: require('../../../assets/proofing/proofingRealize.png'),
    badge: pending,
  },
  [IProgress.INPROGRESS]: { text: '进行中', color: color.info, picture: pending, badge: pending },
  [IProgress.PAUSED]: { text: '已暂停', color: color.warning, picture: pending, badge: pending },
  [IProgress.COMPLETED]: {
    text: '已完成',
    color: color.success,
    picture: require('../../../assets/proofing/success.png'),
    badge: require('../../../assets/proofing_success.png'),
  },
};

/** What a report does. */
export const reportActs: Record<number, string> = {
  [IProgress.INPROGRESS]: '开始任务',
  [IProgress.PAUSED]: '暂停任务',
  [IProgress.COMPLETED]: '完成任务',
};

/** What has become of a task when a report is through. */
export const reportedText: Record<number, string> = {
  [IProgress.INPROGRESS]: '已继续任务',
  [IProgress.PAUSED]: '已暂停任务',
  [IProgress.COMPLETED]: '已完成任务',
};
