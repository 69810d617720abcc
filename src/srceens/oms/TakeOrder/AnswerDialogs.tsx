import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { InputModal } from '@/components/Sheet/InputModal';
import { Toast } from '@/components/Toast/Toast';
import {
  postReceiveOrderCenterIdReceive,
  postReceiveOrderCenterRefused,
} from '@/services/oms/receiveOrderCenter';

import { TAKE_STATUS } from './status';

export type Answer = 'refuse' | 'take';

type Props = {
  /** The order. */
  id: string;
  /** The dialog that is open. */
  answer: Answer | null;
  onClose: () => void;
  /** Told the order's new state once the platform knows the answer. */
  onDone: (status: number) => unknown;
};

/** How a supplier takes an order, or refuses it with a reason. */
export function AnswerDialogs({ id, answer, onClose, onDone }: Props) {
  return (
    <>
      <InputModal
        title="拒单原因"
        placeholder="请输入拒单原因"
        isLong
        visible={answer === 'refuse'}
        onClose={onClose}
        onOk={async (refusedReason) => {
          await oneAtATime(id, () => postReceiveOrderCenterRefused({ id, refusedReason }));
          Toast.success('操作成功');
          onDone(TAKE_STATUS.REFUSED);
        }}
      />
      <ConfirmModal
        visible={answer === 'take'}
        onClose={onClose}
        handleConfirm={async () => {
          await oneAtATime(id, () => postReceiveOrderCenterIdReceive({ id }));
          Toast.success('接单成功');
          onClose();
          onDone(TAKE_STATUS.TAKEN);
        }}
      >
        接单后将无法取消，是否确认接单？
      </ConfirmModal>
    </>
  );
}

/** Orders with an answer on its way, given in the list or on the order's page. */
const beingAnswered = new Set<string>();

async function oneAtATime(id: string, answer: () => Promise<unknown>) {
  if (beingAnswered.has(id)) throw '订单正在处理中，请稍候';
  beingAnswered.add(id);
  try {
    await answer();
  } finally {
    beingAnswered.delete(id);
  }
}
