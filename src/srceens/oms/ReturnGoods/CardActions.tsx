import { useState } from 'react';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { Toast } from '@/components/Toast/Toast';
import type { ProductReturnRecord } from '@/services/oms/productReturn';
import { useSubmit } from '@/utils/useSubmit';

import { LogisticsModal } from '../components/LogisticsModal';
import { OrderCardFooter } from '../components/OrderCardFooter';
import { openReport, settle, type Settling } from './settling';
import { actionLabels, actionsOf, type ReturnAction } from './status';

const questions = {
  confirm: { question: '是否需要确认收货', done: '确认成功' },
  revoke: { question: '是否需要撤销异常', done: '撤销成功' },
};

type Asked = keyof typeof questions;

type Props = { record: ProductReturnRecord; onDone: (settling: Settling) => unknown };

/** What can be done with a return, at the foot of its card. */
export function CardActions({ record, onDone }: Props) {
  const { id, status } = record;
  // Undefined until the first tap, so that a list of many cards is drawn without their dialogs.
  const [asked, setAsked] = useState<Asked | null>();
  const [tracked, setTracked] = useState<ProductReturnRecord | null>();
  const remind = useSubmit(async () => {
    await settle('remind', id);
    Toast.success('操作成功');
    onDone('remind');
  });
  const confirm = async (wanted: Asked) => {
    await settle(wanted, id);
    Toast.success(questions[wanted].done);
    setAsked(null);
    onDone(wanted);
  };
  const press: { [action in ReturnAction]: () => unknown } = {
    remind,
    track: () => setTracked(record),
    report: () => openReport(id),
    confirm: () => setAsked('confirm'),
    revoke: () => setAsked('revoke'),
  };
  const actions = actionsOf(status);
  if (actions.length === 0) return null;
  return (
    <OrderCardFooter>
      {actions.map((action) => (
        <ButtonWrapper
          key={action}
          type={action === 'confirm' ? 'primary' : 'default'}
          onPress={press[action]}
        >
          {actionLabels[action]}
        </ButtonWrapper>
      ))}
      {asked !== undefined && (
        <ConfirmModal
          visible={asked !== null}
          onClose={() => setAsked(null)}
          handleConfirm={() => asked && confirm(asked)}
        >
          {asked ? questions[asked].question : ''}
        </ConfirmModal>
      )}
      {tracked !== undefined && (
        <LogisticsModal parcel={tracked} onClose={() => setTracked(null)} />
      )}
    </OrderCardFooter>
  );
}
