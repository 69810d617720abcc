import { useWatch } from 'react-hook-form';

import type { PartnerProfile } from '@/services/oms/partnerProfile';

import { SwitchCard } from './SwitchCard';

const whenOn = '针对该客户的所有采购单都将自动完成接单，无需手动操作。';

/** Whether the customer's orders are taken by themselves. */
export function Order({ isEditing }: { isEditing: boolean }) {
  const isOn = useWatch<PartnerProfile>({ name: 'isAutomaticOrderTaking' }) === true;
  return (
    <SwitchCard
      name="isAutomaticOrderTaking"
      title="是否开启自动接单"
      isEditing={isEditing}
      note={
        isOn
          ? `当前为开启状态，${whenOn}`
          : `当前为关闭状态，即有新订单时，需要手动操作接单或拒单。开启后，${whenOn}`
      }
    />
  );
}
