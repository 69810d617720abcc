import type { Feature } from '../platform';

/** The supplier reports on production and reads how a style is made. */
export const omsProduction: Feature = () => ({});
