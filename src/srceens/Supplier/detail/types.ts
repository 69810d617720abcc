import type { SupplierRecord } from '@/services/developecenter/supplier';

/** The record, or nothing of it when the platform had none. */
export type SectionProps = { detail: Partial<SupplierRecord> };
