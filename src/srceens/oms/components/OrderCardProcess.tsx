import { NodeStrip, type StripNode } from '@/business/Production/NodeStrip';
import { color } from '@/components/theme';
import type { ProductionNodeProgress } from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';

type Look = Pick<StripNode, 'color' | 'icon'>;

const looks = new Map<number, Look>([
  [1, { color: color.secondary }],
  [2, { color: color.success }],
  [3, { color: color.success, icon: 'dui' }],
  [4, { color: color.warning }],
  [5, { color: color.remove, icon: 'dui' }],
  [6, { color: color.remove, icon: 'tixing' }],
]);

type Props = {
  data?: ProductionNodeProgress[] | null;
  onPress?: (node: ProductionNodeProgress, index: number) => void;
};

/** How far a style is: `<OrderCardProcess data={order.productionNodes} onPress={openNode} />`. */
export function OrderCardProcess({ data, onPress }: Props) {
  const nodes = asList(data);
  return (
    <NodeStrip
      nodes={nodes.map((node) => ({
        ...(looks.get(Number(node.productionNodeColor)) ?? { color: color.secondary }),
        name: node.productionNodeName,
        rate: `${node.completedRate ?? 0}%`,
        quantity: node.completedQuantity ?? 0,
        warning: node.isAnomalyExists ? '存在异常' : undefined,
      }))}
      onPress={onPress && ((index) => onPress(nodes[index], index))}
    />
  );
}
