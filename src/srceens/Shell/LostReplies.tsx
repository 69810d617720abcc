import { useStore } from 'zustand';

import { AlertModal } from '@/components/Sheet/AlertModal';
import { lostReplies } from '@/utils/changes';

/** Tells above whatever is in front what may have been done although no reply came. */
export function LostReplies() {
  const names = useStore(lostReplies, (state) => state.names);
  return (
    <AlertModal
      message={`没有收到回复，${names.join('、')}可能已经成功。请核对后再试`}
      visible={names.length > 0}
      onClose={() => lostReplies.setState({ names: [] })}
    />
  );
}
