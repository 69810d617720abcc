import { useState } from 'react';

import { Toast } from '@/components/Toast/Toast';
import type { SupplierRecord } from '@/services/developecenter/supplier';
import { asList } from '@/utils/asList';

import { officePosition } from './office';
import { CallSheet, DirectionsSheet } from './ReachSheets';

/** How a card calls a supplier or shows the way to it. The card draws the `sheets` as well. */
export function useReach(supplier: SupplierRecord) {
  const [open, setOpen] = useState<'call' | 'directions'>();
  const contacts = asList(supplier.supplierContacts);
  const close = () => setOpen(undefined);
  return {
    canCall: contacts.length > 0,
    callTel: () => (contacts.length > 0 ? setOpen('call') : Toast.warn('暂无电话信息，无法拨打')),
    openMap: () =>
      officePosition(supplier) ? setOpen('directions') : Toast.warn('暂无地址信息，无法导航'),
    sheets: (
      <>
        <CallSheet contacts={contacts} visible={open === 'call'} onClose={close} />
        <DirectionsSheet supplier={supplier} visible={open === 'directions'} onClose={close} />
      </>
    ),
  };
}
