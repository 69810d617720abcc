import { jsonBody } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

import type { SampleItem, SamplePlace } from './sampleCirculate';

/** The pieces of one SKU and template type at one place. */
export type SampleStock = SampleItem & SamplePlace & { availableQuantity: number | null };

export const postSampleInventoryGetSelectPaged = jsonBody<PagedQuery, PagedResult<SampleStock>>(
  '/api/warehousecenter/sample-inventory/get-select-paged',
  { oms: true },
);
