import { View } from 'react-native';

import { FigureCells, type FigureCell } from '@/components/InfoCard/FigureCells';
import { Fact } from '@/components/Text/Fact';
import { color, space } from '@/components/theme';
import type { NodeReportProgress } from '@/services/oms/productionFollowUp';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

const times = [
  { label: '计划开始时间: ', field: 'planBeginTime' },
  { label: '实际开始时间: ', field: 'actualBeginTime' },
  { label: '计划结束时间: ', field: 'planEndTime' },
  { label: '实际结束时间: ', field: 'actualEndTime' },
] as const;

type Field = (typeof times)[number]['field'] | 'completedQuantity' | 'completedRate';

type Props = {
  node: Partial<Pick<NodeReportProgress, Field>> | null | undefined;
  /** Stands after the quantity and the progress. */
  state?: FigureCell;
};

/** How far a node is, and when that was planned. */
export function NodeFigures({ node, state }: Props) {
  const rate = node?.completedRate ?? 0;
  const figures: FigureCell[] = [
    { title: '数量', value: node?.completedQuantity },
    { title: '进度', value: rate > 0 ? `${rate}%` : 0, color: color.remove },
  ];
  return (
    <View style={{ gap: space.s }}>
      <FigureCells data={state ? [...figures, state] : figures} />
      <View>
        {times.map(({ label, field }) => (
          <Fact key={field} label={label} value={phoneTime(node?.[field], DATE_TIME_FORMAT)} />
        ))}
      </View>
    </View>
  );
}
