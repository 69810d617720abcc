import { ScrollView, StyleSheet } from 'react-native';

import type { PersonShares } from '@/business/ProofingScan/shares';
import { ShareRow } from '@/business/ProofingScan/ShareRow';
import { SharesByPerson } from '@/business/ProofingScan/SharesByPerson';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { space } from '@/components/theme';
import { useUserId } from '@/store/useUserId';

type Props = { people: PersonShares[]; visible: boolean; onClose: () => void };

/** Who shares a task, and how far each of them is. */
export function MultiplePeopleTaskDetailModal({ people, visible, onClose }: Props) {
  const userId = useUserId();
  return (
    <BottomSheetModal title="多人任务详情" visible={visible} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <SharesByPerson people={people} userId={userId} nobody="未分配员工">
          {(share) => <ShareRow key={share.skuId} share={share} />}
        </SharesByPerson>
      </ScrollView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 300, paddingHorizontal: space.m },
});
