import type { Feature } from '../platform';

/** The supplier takes orders, books deliveries and settles returns. */
export const omsOrders: Feature = () => ({});
