import { useState } from 'react';
import { useStore } from 'zustand';

import { createPaging, type PageSizes, type Paging } from './paging';

/** The rows of one list on the screen, for as long as it is there. */
export function usePaging<Row>(sizes: PageSizes): Paging<Row> {
  const [paging] = useState(() => createPaging<Row>(sizes));
  return useStore(paging);
}
