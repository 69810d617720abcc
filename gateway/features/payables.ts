import type { Feature } from '../platform';

/** Bills of suppliers and their payment. */
export const payables: Feature = () => ({});
