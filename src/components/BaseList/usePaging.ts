import { useState } from 'react';
import { useStore } from 'zustand';

import { createPaging, type Paging, type PagingOptions } from './paging';

/** The rows of one list on the screen, for as long as it is there. */
export function usePaging<Row>(options: PagingOptions<Row>): Paging<Row> {
  const [paging] = useState(() => createPaging<Row>(options));
  return useStore(paging);
}
