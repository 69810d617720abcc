import type { Load } from '@/utils/useLoad';

/** Everything is there, or there was nothing to ask for. */
export const isSettled = ({ data, isLoading, failure }: Load): boolean =>
  data !== undefined || (!isLoading && !failure);
