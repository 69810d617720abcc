import type { Feature } from '../platform';

/** Meetings that review samples. */
export const internalAudit: Feature = () => ({});
