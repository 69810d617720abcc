import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { color } from '@/components/theme';
import { skuText } from '@/utils/text';

import type { ProofingSkuLine } from './useSkuLines';

/** Takes a line out of a form. */
export function RemoveButton({ line, onPress }: { line: ProofingSkuLine; onPress: () => void }) {
  return (
    <SmallPressable role="button" aria-label={`移除${skuText(line)}`} onPress={onPress}>
      <Icon name="a-shidia1qingchu" size={18} color={color.remove} />
    </SmallPressable>
  );
}
