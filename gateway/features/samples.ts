import type { Feature } from '../platform';

/** The archive of samples. */
export const samples: Feature = () => ({});
