import { StyleSheet, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { color, space } from '@/components/theme';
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
    <View style={styles.bar}>
      <ButtonWrapper
        type="default"
        style={styles.button}
        btnStyle={styles.face}
        onPress={() => save(1)}
      >
        取消物料齐备
      </ButtonWrapper>
      <ButtonWrapper style={styles.button} btnStyle={styles.face} onPress={() => save(0)}>
        物料齐备
      </ButtonWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: space.s,
    height: 64,
    padding: space.m,
    backgroundColor: color.white,
  },
  button: { flex: 1 },
  face: { height: 40 },
});
