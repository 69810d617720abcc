import { useState } from 'react';

import { Loaded } from '@/components/Empty/Loaded';
import { FullPage } from '@/components/Layout/FullPage';
import { PageLayer } from '@/components/Layout/PageLayer';
import { Toast } from '@/components/Toast/Toast';
import {
  getAmVirtualOrgUserSelectGroupCode,
  type StaffOption,
} from '@/services/permissioncenter/amVirtualOrg';
import { useLoad } from '@/utils/useLoad';

import { asList } from '@/utils/asList';
import { FieldRow } from './FieldRow';
import { tick, type AssignGroup } from './groups';
import { namesOf } from './namesOf';
import { StaffCard } from './StaffCard';

type Props = {
  group?: AssignGroup;
  value: StaffOption[];
  onChange: (staff: StaffOption[]) => void;
};

/**
 * The people who do the work. Ticks that weren't confirmed are still there when the page opens again;
 * whoever changes the group gives this row another key, and it starts anew.
 */
export function StaffRow({ group, value, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [ticked, setTicked] = useState(value);
  const staff = useLoad(getAmVirtualOrgUserSelectGroupCode, group ? { code: group.code } : null);
  const open = () => {
    if (!group) {
      Toast.warn('请先选择指派组！');
      return;
    }
    if (staff.failure) void staff.reload();
    setOpen(true);
  };
  const title = `选择${group?.label}`;
  return (
    <>
      <FieldRow label="员工" value={namesOf(value)} onPress={open} />
      <PageLayer label={title} visible={isOpen} onClose={setOpen} slides>
        {(close) => (
          <FullPage
            title={title}
            onBack={close}
            action="确定"
            onAction={() => {
              onChange(ticked);
              close();
            }}
          >
            <Loaded load={staff}>
              {(people) =>
                asList(people).map((person) => (
                  <StaffCard
                    key={person.value}
                    person={person}
                    isTicked={ticked.some((one) => one.value === person.value)}
                    onPress={() => group && setTicked(tick(ticked, person, group))}
                  />
                ))
              }
            </Loaded>
          </FullPage>
        )}
      </PageLayer>
    </>
  );
}
