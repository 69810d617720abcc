import { router } from 'expo-router';
import { useState } from 'react';

import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { Toast } from '@/components/Toast/Toast';
import {
  postProofingOrderGetNoAssingOrderCode,
  type ProofingOrderBasicData,
} from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useHasBeen } from '@/utils/useHasBeen';
import { useSubmit } from '@/utils/useSubmit';

import { Deliver } from './assignment/Deliver';
import { Designate } from './assignment/Designate';
import { REVIEWED } from './status';

type Props = {
  proofingOrderId: string;
  /** Nothing can be done before it is there. */
  record?: ProofingOrderBasicData | null;
};

export function ProofingActions({ proofingOrderId, record }: Props) {
  const [isAssigning, setAssigning] = useState(false);
  const [isDelivering, setDelivering] = useState(false);

  const isReviewed = record?.proofingOrder?.auditState === REVIEWED;
  const review = () => {
    const raId = record?.basicData?.id;
    if (!record || !raId) return;
    const { id } = record;
    router.push({
      pathname: '/proofing/sampleReview/[id]',
      params: { id, proofingOrderId: id, raId },
    });
  };
  const assign = () => (isReviewed ? setAssigning(true) : Toast.warn('数据未审核'));
  const deliver = useSubmit(async () => {
    if (!isReviewed) {
      Toast.warn('数据未审核');
      return;
    }
    const codes = await postProofingOrderGetNoAssingOrderCode({
      proofingOrderIds: [proofingOrderId],
    });
    if (asList(codes).length > 0) {
      Toast.warn('订单未指派');
      return;
    }
    setDelivering(true);
  });

  const hasBeenAssigning = useHasBeen(isAssigning);
  const hasBeenDelivering = useHasBeen(isDelivering);
  return (
    <>
      <PageFooter>
        <FooterButton type="default" onPress={review}>
          评审
        </FooterButton>
        <FooterButton onPress={assign}>指派</FooterButton>
        <FooterButton onPress={deliver}>交付</FooterButton>
      </PageFooter>
      {hasBeenAssigning && (
        <Designate proofingOrderId={proofingOrderId} visible={isAssigning} onClose={setAssigning} />
      )}
      {hasBeenDelivering && (
        <Deliver proofingOrderId={proofingOrderId} visible={isDelivering} onClose={setDelivering} />
      )}
    </>
  );
}
