import { useImperativeHandle, useState, type Ref } from 'react';

import type { ScannedSample } from '@/services/warehousecenter/sampleCirculate';

import { ScanSheet } from './ScanSheet';

type Scan = { res: ScannedSample; barCode: string };

export type HomeScanHandle = { open: (scan: Scan) => void };

/** The garment on a scanned label. Every main tab has one: its sheet is made afresh by each scan. */
export function HomeScan({ ref }: { ref: Ref<HomeScanHandle> }) {
  const [{ count, scan }, setLast] = useState<{ count: number; scan?: Scan }>({ count: 0 });
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    open: (next) => {
      setLast({ count: count + 1, scan: next });
      setOpen(true);
    },
  }));
  if (!scan) return null;
  return (
    <ScanSheet
      key={count}
      garment={scan.res}
      barCode={scan.barCode}
      visible={isOpen}
      onClose={() => setOpen(false)}
    />
  );
}
