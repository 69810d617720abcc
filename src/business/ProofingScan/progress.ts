import { color } from '@/components/theme';

/** The states of a proofing node, by number. */
export const colorObj = [
  {
    text: '未开始',
    color: color.secondary,
    picture: require('../../../assets/proofing/proofingRealize.png'),
  },
  { text: '进行中', color: color.info, picture: require('../../../assets/proofing_pending.png') },
  {
    text: '已暂停',
    color: color.warning,
    picture: require('../../../assets/proofing_pending.png'),
  },
  {
    text: '已完成',
    color: color.success,
    picture: require('../../../assets/proofing/success.png'),
  },
] as const;
