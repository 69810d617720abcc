import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';

import { PageIndicator } from './PageIndicator';
import { ProcessStatus } from './ProcessStatus';
import { TaskPage } from './TaskPage';

/** A page for each task. The buttons below belong to the one in view. */
export function TaskPager({ tasks }: { tasks: MyTaskDto[] }) {
  const { width } = useWindowDimensions();
  const [place, setPlace] = useState({ id: '', index: 0 });
  const [turnedTo, setTurnedTo] = useState<number | null>(null);
  const [isTurning, setTurning] = useState(false);
  if (tasks.length === 0) return <Empty />;

  // After a report there may be other tasks around this one, or fewer.
  const found = tasks.findIndex(({ id }) => id === place.id);
  const index = found === -1 ? Math.min(place.index, tasks.length - 1) : found;
  const inView = Math.min(turnedTo ?? index, tasks.length - 1);
  return (
    <>
      <CustomTabView
        navigationState={{ index, routes: tasks.map((task) => ({ key: task.id, task })) }}
        renderScene={({ route }) => <TaskPage task={route.task} />}
        renderTabBar={({ position }) => <Watch position={position} onTurn={setTurnedTo} />}
        onIndexChange={(next) => {
          setPlace({ id: tasks[next].id, index: next });
          setTurnedTo(null);
        }}
        onSwipeStart={() => setTurning(true)}
        onSwipeEnd={() => setTurning(false)}
        initialLayout={{ width }}
        lazyPreloadDistance={1}
      />
      {tasks.length > 1 && <PageIndicator count={tasks.length} index={inView} />}
      <View style={{ pointerEvents: isTurning ? 'none' : 'auto' }}>
        <ProcessStatus key={tasks[inView].id} task={tasks[inView]} />
      </View>
    </>
  );
}

type WatchProps = {
  position: Animated.AnimatedInterpolation<number>;
  onTurn: (index: number) => void;
};

/**
 * In a browser the pager tells of a new page a second after the swipe, when it has come to rest. By then
 * somebody may have pressed a button.
 */
function Watch({ position, onTurn }: WatchProps) {
  const tell = useEffectEvent((value: number) => onTurn(Math.round(value)));
  useEffect(() => {
    const listener = position.addListener(({ value }) => tell(value));
    return () => position.removeListener(listener);
  }, [position]);
  // Only a position that is drawn has anything to tell.
  return <Animated.View style={{ opacity: position }} />;
}
