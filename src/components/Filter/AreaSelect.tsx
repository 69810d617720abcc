import { useState } from 'react';

import type { DivisionNode } from '@/components/Division/administrativeDivisions';
import { useDivisions } from '@/components/Division/useDivisions';
import { useHasBeen } from '@/utils/useHasBeen';

import { Column } from './Column';
import type { CompositeProps } from './composite';
import { DropDownPanel } from './DropDownPanel';

const everywhere = { id: 'all', name: '全部' };
const anywhereInIt = { id: 'all', name: '不限' };

type Entry = DivisionNode | typeof everywhere;

/** Narrows a list to a province, a city or a district. */
export function AreaSelect({ isOpen, onClose, onChange, setLabel }: CompositeProps) {
  /** What is marked, from the province down. */
  const [path, setPath] = useState<DivisionNode[]>([]);
  const { divisions, load } = useDivisions(useHasBeen(isOpen));
  if (!isOpen) return null;

  const press = (level: number, entry: Entry) => {
    const above = path.slice(0, level);
    if ('code' in entry && entry.children) {
      if (entry.id === path[level]?.id) return;
      // Back in its own city, the chosen district is marked again.
      const district = level === 1 ? path.slice(2) : [];
      setPath([...above, entry, ...district]);
      return;
    }
    const chosen = 'code' in entry ? [...above, entry] : above;
    const [province = '', city = '', area = ''] = chosen.map(({ code }) => code);
    setPath(chosen);
    onChange({ officeProvinceCode: province, officeCityCode: city, officeAreaCode: area });
    setLabel(chosen.map(({ name }) => name).join('/'));
  };

  const columns: Entry[][] = [
    [everywhere, ...divisions],
    ...[0, 1].map((level) => {
      const { children = [] } = path[level] ?? {};
      return children.length > 0 ? [anywhereInIt, ...children] : [];
    }),
  ];
  return (
    <DropDownPanel hasColumns onClose={onClose}>
      {columns.map((entries, level) => (
        <Column
          key={`${level} ${path[level - 1]?.id}`}
          entries={entries}
          markedId={path[level]?.id}
          load={level === 0 ? load : undefined}
          onPress={(entry) => press(level, entry)}
        />
      ))}
    </DropDownPanel>
  );
}
