import { xor } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import { TouchArea } from '@/components/Button/TouchArea';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { color } from '@/components/theme';
import type { SkuTaskDto } from '@/services/developecenter/proofingOrder';
import { skuText } from '@/utils/text';

import { IProgress } from './progress';
import { ShareRow } from './ShareRow';

type Props = {
  share: SkuTaskDto;
  userId: string | undefined;
  /** The ids of the reports, in the order in which they were picked. */
  picked: string[];
  onChange: (picked: string[]) => void;
};

/** Until they are completed, the user's own SKUs can be picked, and those that nobody has claimed yet. */
export const isPickable = (
  { chargePersonId, progress }: SkuTaskDto,
  userId: string | undefined,
): boolean => progress !== IProgress.COMPLETED && (!chargePersonId || chargePersonId === userId);

export function SharePick({ share, userId, picked, onChange }: Props) {
  const { reportId } = share;
  if (!isPickable(share, userId))
    return <ShareRow share={share} control={<View style={styles.disc} />} />;
  const toggle = () => onChange(xor(picked, [reportId]));
  return (
    <TouchArea onPress={toggle}>
      <ShareRow
        share={share}
        control={
          <Checkbox
            value={picked.includes(reportId)}
            onChange={toggle}
            aria-label={skuText(share)}
            isRound
          />
        }
      />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  disc: {
    // As wide as a box, with its margin.
    margin: 0.5,
    width: 15,
    height: 15,
    borderWidth: 1,
    borderRadius: 7.5,
    borderColor: color.faint,
    backgroundColor: color.border,
  },
});
