import type { Feature } from '../platform';

/** The supplier portal's calendar of deliveries, and the way of its parcels. */
export const omsTasks: Feature = () => ({});
