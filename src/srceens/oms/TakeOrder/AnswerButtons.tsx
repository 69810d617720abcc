import { useState } from 'react';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Toast } from '@/components/Toast/Toast';
import type { ReceiveOrderRow } from '@/services/oms/receiveOrderCenter';

import { OrderCardFooter } from '../components/OrderCardFooter';
import { AnswerDialogs, type Answer } from './AnswerDialogs';

type Props = {
  order: Pick<ReceiveOrderRow, 'id' | 'purchaseOrderStatus'>;
  /** Told the order's new state. */
  onDone: (status: number) => unknown;
};

/** At the foot of the card of an order that waits. */
export function AnswerButtons({ order: { id, purchaseOrderStatus }, onDone }: Props) {
  // Undefined until the first tap, so that a list of many cards is drawn without their dialogs.
  const [answer, setAnswer] = useState<Answer | null>();
  const ask = (wanted: Answer) => {
    if (purchaseOrderStatus === 2) {
      Toast({ message: '订单状态异常，请联系客户处理~', position: 'top' });
    } else {
      setAnswer(wanted);
    }
  };
  return (
    <OrderCardFooter>
      <ButtonWrapper type="default" onPress={() => ask('refuse')}>
        拒单
      </ButtonWrapper>
      <ButtonWrapper onPress={() => ask('take')}>接单</ButtonWrapper>
      {answer !== undefined && (
        <AnswerDialogs id={id} answer={answer} onClose={() => setAnswer(null)} onDone={onDone} />
      )}
    </OrderCardFooter>
  );
}
