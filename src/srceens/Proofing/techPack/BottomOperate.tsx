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
  // The platform is told the state that the press ends, not the one that it begins.
  return (
    <PageFooter>
      <FooterButton type="default" onPress={() => save(1)}>
        取消物料齐备
      </FooterButton>
      <FooterButton onPress={() => save(0)}>物料齐备</FooterButton>
    </PageFooter>
  );
}
