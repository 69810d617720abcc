import type { Feature } from '../platform';

/** Reviews of samples, the warehouse that takes them in, and new versions. */
export const proofingReviews: Feature = () => ({});
