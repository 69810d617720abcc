import type { ComponentType, RefObject } from 'react';

import type { SelectItemHandle } from '@/components/SelectItem/SelectItemWrapper';
import type { OwnedFile } from '@/services/developecenter/product';
import type { QcInstructionFlags } from '@/services/productordercenter/preProductSampleQc';
import type { QcOrder, QcOrderSave, QcSkuLine } from '@/services/productordercenter/productQc';
import type { Option } from '@/services/types';

import type { QcValues } from './editor/values';

/** The garment that is checked: a style, or a sample. */
type Subject = {
  id: string;
  code?: string | null;
  name?: string | null;
  files?: OwnedFile[] | null;
  skus: Sku[];
  sizes: SizeName[];
};

export type SkuCodes = {
  colorCode?: string | null;
  sizeCode?: string | null;
  shapeCode?: string | null;
};

export type Sku = SkuCodes & {
  id?: string;
  colorName?: string | null;
  sizeName?: string | null;
  shapeName?: string | null;
  /** How many pieces were ordered. */
  quantity?: number | null;
};

export type SizeName = { sizeId?: string; sizeCode?: string; sizeName: string };

/** A check of either kind. Most of the fields below have other names on the platform, different for each kind. */
export type Check = QcOrder &
  QcInstructionFlags & {
    subjectId?: string | null;
    /** The order that the subject was made for, unless it comes from elsewhere. */
    orderId?: string | null;
    orderCode?: string | null;
    orderType?: string | null;
    /** As they are stored. */
    qcSkus?: QcSkuLine[] | null;
    counted: (SkuCodes & Pick<QcSkuLine, 'qcQuantity' | 'qualifiedQuantity'>)[];
  };

/** The `originType` of a check whose garment comes from an order. It is the same for both kinds. */
export const FROM_ORDER = 1;

/** Where there is no proofing order, the platform sends an id of zeros. */
export const isOrder = (id: string | null | undefined): id is string =>
  Boolean(id) && !/^[0-]+$/.test(id!);

export type PickSheet = ComponentType<{
  sheet: RefObject<SelectItemHandle | null>;
  /** What the form holds. */
  held: { [Name in 'orderId' | 'subjectId' | 'supplierId']?: string | null };
  /** Gets what the choice writes into the form. */
  onPick: (values: Partial<QcValues>) => void;
}>;

/** All that tells the two checks apart. */
export type QcKind = {
  name: string;
  path: '/prenatalQualityCheck' | '/sampleQuality';
  /** What the form and the detail call their parts, and what is said when one is missing. */
  subject: { title: string; missing: string };
  order: { title: string; missing: string };
  orderType: { title: string; placeholder?: string };
  origins: Option<number>[];
  /** The supplier of an order stays as it is. */
  hasFixedSupplier: boolean;
  /** A style is checked, which has its own materials, sizes and workmanship. A sample's are in its proofing order. */
  isStyle: boolean;
  /** An edit sends the state that the address names. */
  keepsStatus: boolean;
  sizeTitle: string;
  supplierOf: (check: Check) => string | null | undefined;

  loadCheck: (question: { id: string }) => Promise<Check | null>;
  loadSubject: (question: { id: string }) => Promise<Subject | null>;
  /** The pieces of the subject that are ordered. */
  loadOrdered: (question: { orderId: string; subjectId: string }) => Promise<Sku[]>;
  save: (body: QcOrderSave & QcInstructionFlags, values: QcValues) => Promise<unknown>;

  OrderSheet: PickSheet;
  SubjectSheet: PickSheet;
};
