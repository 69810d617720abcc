import { useState } from 'react';

import { Empty } from '@/components/Empty/Empty';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';

import { PageIndicator } from './PageIndicator';
import { ProcessStatus } from './ProcessStatus';
import { TaskPage } from './TaskPage';

/** A page for each task. The buttons below belong to the one that is shown. */
export function TaskPager({ tasks }: { tasks: MyTaskDto[] }) {
  const [place, setPlace] = useState({ id: tasks[0]?.id, index: 0 });
  if (tasks.length === 0) return <Empty />;

  // After a report there may be other tasks around this one, or fewer.
  const found = tasks.findIndex(({ id }) => id === place.id);
  const index = found === -1 ? Math.min(place.index, tasks.length - 1) : found;
  const task = tasks[index];
  return (
    <>
      <CustomTabView
        navigationState={{ index, routes: tasks.map((each) => ({ key: each.id, task: each })) }}
        onIndexChange={(next) => setPlace({ id: tasks[next].id, index: next })}
        renderScene={({ route }) => <TaskPage task={route.task} />}
        lazyPreloadDistance={1}
      />
      {tasks.length > 1 && <PageIndicator count={tasks.length} index={index} />}
      <ProcessStatus key={task.id} task={task} />
    </>
  );
}
