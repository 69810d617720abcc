import dayjs from 'dayjs';

import { color } from '@/components/theme';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';
import { isDate } from '@/utils/format';

export type TaskTimes = Pick<
  MyTaskDto,
  'planStartTime' | 'planEndTime' | 'actualStartTime' | 'actualEndTime' | 'timeConsuming'
>;

/** "1天6.5小时" between the planned times, "-" without one of them. */
export function planDuration({ planStartTime, planEndTime }: TaskTimes): string {
  if (!isDate(planStartTime) || !isDate(planEndTime)) return '-';
  const hours = Math.round(dayjs(planEndTime).diff(planStartTime, 'hour', true) * 10) / 10;
  const days = Math.floor(hours / 24);
  const rest = hours - days * 24;
  return `${days}天${rest ? rest.toFixed(1) : 0}小时`;
}

/** The platform's "2天3小时" in hours. */
export function consumedHours({ timeConsuming }: TaskTimes): number {
  const count = (unit: string) => parseFloat(timeConsuming?.match(`([\\d.]+)${unit}`)?.[1] ?? '0');
  return count('天') * 24 + count('小时');
}

type Bars = {
  /** How far they are filled, in percent. */
  plan: number;
  actual: number;
  actualColor: string;
  endColor: string;
};

/** The planned time against the time that the task took. */
export function barsOf(task: TaskTimes): Bars {
  const { planStartTime, planEndTime, actualStartTime, actualEndTime } = task;
  const hasEnded = isDate(actualEndTime);
  const hours = consumedHours(task);
  const isPlanned = isDate(planStartTime) && isDate(planEndTime);
  if (!isPlanned || !hasEnded) {
    return {
      plan: isPlanned ? 100 : 0,
      actual: hours ? 70 : hasEnded ? 60 : 0,
      actualColor: color.info,
      endColor: color.secondary,
    };
  }
  if (dayjs(actualEndTime).diff(planEndTime, 'second') >= 1) {
    return {
      plan: 70,
      actual: hours ? 100 : 60,
      actualColor: color.success,
      endColor: color.remove,
    };
  }
  const span = isDate(actualStartTime)
    ? dayjs(actualEndTime).diff(actualStartTime, 'hour', true)
    : 0;
  const share = span > 0 ? Math.min(Math.round((hours / span) * 100), 100) : 100;
  return {
    plan: 100,
    actual: hours ? share : 60,
    actualColor: color.success,
    endColor: color.success,
  };
}
