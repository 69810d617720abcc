import { choicesOf } from '@/components/Status/choicesOf';
import type { StatusOption } from '@/components/Status/StatusWrapper';
import { color } from '@/components/theme';
import type { Option } from '@/services/types';

export const REVIEWED = 3;

export const auditStates: StatusOption<number>[] = [
  { value: 0, label: '未审核', status: 'disabled', icon: 'tixing' },
  { value: 2, label: '审核中', status: 'primary', icon: 'deng' },
  { value: REVIEWED, label: '已审核', status: 'success', icon: 'dui' },
  { value: 4, label: '已拒绝', status: 'danger', icon: 'tixing' },
  { value: 7, label: '已作废', status: 'disabled', icon: 'a-shidia0shanchu' },
];

/** The filter calls one of them by another name. */
export const auditStateOptions = choicesOf(
  auditStates.map((state) => (state.value === 2 ? { ...state, label: '审批中' } : state)),
);

/** By number. */
export const proofingStateOptions: Option[] = [
  '未开始',
  '已开始',
  '版开始',
  '物料已交',
  '版好等料齐',
  '料齐等版',
  '版好料齐',
  '等待唛架',
  '唛架完成',
  '等待纸样',
  '纸样完成',
  '等待裁剪',
  '裁剪完成',
  '等待样衣',
  '部分样衣交付',
  '样衣完成',
  '样衣已审',
  '已作废',
].map((label, value) => ({ value: String(value), label }));

const grey = { text: color.secondary, ground: color.border, border: color.faint };
const blue = {
  text: color.primary,
  ground: color.primaryTint,
  border: 'rgba(0, 88, 255, 0.25)',
};
const orange = {
  text: color.warning,
  ground: 'rgba(255, 153, 0, 0.08)',
  border: 'rgba(255, 153, 0, 0.25)',
};
const green = {
  text: color.success,
  ground: 'rgba(33, 213, 155, 0.08)',
  border: 'rgba(33, 213, 155, 0.25)',
};

/** Orders that wait for something are orange, those that move are blue. */
export function proofingStateColors(state: number | null | undefined) {
  if (state === undefined || state === null) return green;
  if ([0, 17].includes(state)) return grey;
  if ([1, 2, 3, 8, 10, 12].includes(state)) return blue;
  return [4, 5, 6, 7, 9, 11, 13].includes(state) ? orange : green;
}
