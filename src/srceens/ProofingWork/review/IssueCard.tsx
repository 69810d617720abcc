import { useState } from 'react';

import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { useField } from '@/components/Form/useField';

import { enabled } from '../enabled';
import { Tile, Tiles } from '../Tiles';
import { DescModal } from './DescModal';
import { groupIssues, type ReviewValues } from './reviewValues';
import type { ReviewOptions } from './useReviewOptions';

/** What is wrong with the sample, kind by kind. */
export function IssueCard({ load }: { load: ReviewOptions['issueTypes'] }) {
  const types = enabled(load.data);
  const { value, setValue } = useField<ReviewValues['issues']>('issues');
  const issues = value ?? [];
  // Picked issues count once they are confirmed. A sheet that is just closed has them again when it opens.
  const [picks, setPicks] = useState(issues);
  const [typeId, setTypeId] = useState<string | null>(null);
  return (
    <Card title="问题描述">
      <Loaded load={load}>
        {() => (
          <Tiles>
            {types.map(({ id, basicDataName }) => {
              const count = issues.filter(([type]) => type === id).length;
              return (
                <Tile
                  key={id}
                  label={basicDataName}
                  isActive={count > 0}
                  count={count}
                  onPress={() => setTypeId(id)}
                />
              );
            })}
          </Tiles>
        )}
      </Loaded>
      <DescModal
        types={types}
        typeId={typeId}
        picks={picks}
        onChange={setPicks}
        onConfirm={() => {
          setValue(groupIssues(picks));
          setTypeId(null);
        }}
        onCancel={() => {
          setPicks(issues);
          setTypeId(null);
        }}
        onClose={() => setTypeId(null)}
      />
    </Card>
  );
}
