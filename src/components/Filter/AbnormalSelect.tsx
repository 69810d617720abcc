import { useState } from 'react';

import { getProductionFollowUpAbnormalNode } from '@/services/oms/productionFollowUp';
import { useLoad } from '@/utils/useLoad';

import { abnormalGroups, type AbnormalGroup } from './abnormalGroups';
import { Column } from './Column';
import type { CompositeProps } from './composite';
import { DropDownPanel } from './DropDownPanel';

/** Finds orders by what went wrong with them in production. */
export function AbnormalSelect({ isOpen, onClose, onChange, setLabel }: CompositeProps) {
  const [group, setGroup] = useState<AbnormalGroup>();
  const counts = useLoad(getProductionFollowUpAbnormalNode, {});
  if (!isOpen) return null;

  const choose = (nodeExceptionName: string, label: string) => {
    onChange({ nodeExceptionName });
    setLabel(label);
  };
  const browse = (chosen: AbnormalGroup) => {
    setGroup(chosen);
    if (chosen.nodes.length > 0) setLabel(chosen.name);
    else choose(chosen.value, chosen.value);
  };
  return (
    <DropDownPanel hasColumns onClose={onClose}>
      <Column
        entries={counts.data ? abnormalGroups(counts.data) : []}
        markedId={group?.id}
        load={counts}
        onPress={browse}
      />
      <Column
        key={group?.id}
        isWide
        entries={group?.nodes ?? []}
        onPress={({ id, name }) => choose(id, name)}
      />
    </DropDownPanel>
  );
}
