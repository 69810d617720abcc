import type { Feature } from '../platform';

/** Suppliers with their addresses and all that is known of them. */
export const supplierDirectory: Feature = () => ({});
