import { useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useRef } from 'react';
import { useStore } from 'zustand';

import { ProgressModal, type ProgressModalHandle } from '@/business/ProofingScan/ProgressModal';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { Icon } from '@/components/Icon/Icon';
import { proofingScanStore } from '@/store/proofingScanStore';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { ProofingPage } from '../ProofingPage';
import { TaskPager } from './TaskPager';

const lookUp = (code: string) => proofingScanStore.getState().getProofingDetail(code);

/** The user's tasks on the scanned order, one page each. */
export function MyTask({ code }: { code: string }) {
  const detail = useStore(proofingScanStore, ({ shownCode, scanDetail }) =>
    shownCode === code ? scanDetail : null,
  );
  // After a reload of the page nothing is scanned, and whoever comes back to it may have scanned something
  // else. Its address still has the code.
  const load = useLoad(lookUp, detail ? null : code);
  const progress = useRef<ProgressModalHandle>(null);
  const isFocused = useIsFocused();
  return (
    <ProofingPage
      title="我的任务"
      rightExtra={
        detail && (
          <SmallPressable
            role="button"
            aria-label="打样进度"
            onPress={() => progress.current?.open()}
          >
            <Icon name="tiaoma" size={20} />
          </SmallPressable>
        )
      }
    >
      {isFocused && <StatusBar hidden />}
      {detail ? (
        <TaskPager tasks={asList(detail.myTaskDtos)} />
      ) : (
        <Loaded load={load}>{() => <Empty />}</Loaded>
      )}
      <ProgressModal ref={progress} isAboveTasks />
    </ProofingPage>
  );
}
