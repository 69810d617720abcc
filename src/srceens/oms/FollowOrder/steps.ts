import type { ProductionFollowUp } from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';

/** The nodes that people report on: all but the placing of the order and its end. */
export const stepsOf = (followUp: ProductionFollowUp | null | undefined) =>
  asList(followUp?.productionNodes).slice(1, -1);
