import type { MyTaskDto } from '@/services/developecenter/proofingOrder';
import type { proofingScanStore } from '@/store/proofingScanStore';

type Typed = Pick<ReturnType<typeof proofingScanStore.getState>, 'remarkListValue'>;

/** What was typed for a task, or what the platform holds. */
export const remarkOf = ({ id, remark }: MyTaskDto, { remarkListValue }: Typed): string =>
  remarkListValue[id] ?? remark ?? '';
