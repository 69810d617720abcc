import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { Toast } from '@/components/Toast/Toast';
import {
  postProofingOrderSetMobileMtDevIsReady,
  type MaterialReadyInfo,
} from '@/services/developecenter/proofingOrder';
import { dataOf } from '@/utils/request';
import { useSubmit } from '@/utils/useSubmit';

type Props = {
  proofingOrderId: string;
  setMaterialReadyInfo: (info: MaterialReadyInfo) => void;
};

export function BottomOperate({ proofingOrderId, setMaterialReadyInfo }: Props) {
  const save = useSubmit(async (mtDevIsReady: number) => {
    const info = await postProofingOrderSetMobileMtDevIsReady({ proofingOrderId, mtDevIsReady });
    Toast.success('操作成功');
    setMaterialReadyInfo(dataOf(info) ?? {});
  });
  // `mtDevIsReady` is the state before the press: 0 marks the materials as complete, 1 takes the mark back.
  return (
    <PageFooter>
      <FooterButton type="default" onPress={() => save(1)}>
        取消物料齐备
      </FooterButton>
      <FooterButton onPress={() => save(0)}>物料齐备</FooterButton>
    </PageFooter>
  );
}
