import type { Feature } from '../platform';

/** Sample garments: who has which, lending and returning. */
export const sampleCirculation: Feature = () => ({});
