import type { Feature } from '../platform';

/** How far the brand's purchase orders are. */
export const orderFollow: Feature = () => ({});
