import { pathQuery } from '@/services/operation';

export type MaterialColor = {
  id: string;
  colorCode?: string | null;
  colorName?: string | null;
  pantoneColorNumber?: string | null;
  supplierColorNumber?: string | null;
};

export type MaterialSpec = { id: string; specCode?: string | null; specName?: string | null };

export type MaterialDetail = {
  colorList?: MaterialColor[] | null;
  specList?: MaterialSpec[] | null;
};

export const getMaterialIdDetail = pathQuery<'id', MaterialDetail>(
  'GET',
  '/api/MaterialCenter/material/<id>/detail',
);
