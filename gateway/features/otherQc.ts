import type { Feature } from '../platform';

/** Quality checks of pre-production samples and of designed samples. */
export const otherQc: Feature = () => ({});
