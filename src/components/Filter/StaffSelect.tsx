import { useState } from 'react';

import { postCustomerQueryCustomerSelect } from '@/services/developecenter/customer';
import { postSupplierQuerySupplierList } from '@/services/developecenter/supplier';
import { getAmUserAll } from '@/services/permissioncenter/amUser';
import { asList } from '@/utils/asList';
import type { NoData } from '@/utils/request';
import { useLoad } from '@/utils/useLoad';

import { Column } from './Column';
import type { CompositeProps } from './composite';
import { DropDownPanel } from './DropDownPanel';

type Entry = { id: string; name: string };

const everybody = { id: 'all', name: '全部' };
const anyOfThem = { id: 'all', name: '不限' };
const groups = [
  everybody,
  { id: 'staff', name: '员工' },
  { id: 'custom', name: '客户' },
  { id: 'supplier', name: '供应商' },
];

/** Whom a record has to do with: one of the staff, a customer or a supplier. */
export function StaffSelect({ isOpen, onClose, onChange, setLabel }: CompositeProps) {
  const [group, setGroup] = useState<Entry>();
  const people = useLoad(loadPeople, {});
  if (!isOpen) return null;

  const choose = (id: string, label: string) => {
    onChange({ LengUserId: id });
    setLabel(label);
  };
  const browse = (chosen: Entry) => {
    if (chosen === everybody) return choose('', '');
    setGroup(chosen);
    setLabel(chosen.name);
  };
  const members = (group && people.data?.[group.id]) || [];
  return (
    <DropDownPanel hasColumns onClose={onClose}>
      <Column entries={groups} markedId={group?.id} onPress={browse} />
      <Column
        key={group?.id}
        isWide
        entries={members.length > 0 ? [anyOfThem, ...members] : []}
        markedId={anyOfThem.id}
        load={people}
        onPress={(member) =>
          member === anyOfThem ? choose('', group!.name) : choose(member.id, member.name)
        }
      />
    </DropDownPanel>
  );
}

async function loadPeople(): Promise<Record<string, Entry[]>> {
  const [staff, custom, supplier] = await Promise.all([
    getAmUserAll(),
    postCustomerQueryCustomerSelect({ key: '' }),
    postSupplierQuerySupplierList({}),
  ]);
  return {
    staff: entriesOf(staff, ({ nickName }) => nickName),
    custom: entriesOf(custom, ({ customerName }) => customerName),
    supplier: entriesOf(supplier, ({ supplierName }) => supplierName),
  };
}

function entriesOf<Row extends { id: string }>(
  rows: Row[] | NoData,
  nameOf: (row: Row) => string,
): Entry[] {
  return asList(rows).map((row) => ({ id: row.id, name: nameOf(row) }));
}
