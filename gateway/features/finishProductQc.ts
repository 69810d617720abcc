import type { Feature } from '../platform';

/** Quality checks of finished products. */
export const finishProductQc: Feature = () => ({});
