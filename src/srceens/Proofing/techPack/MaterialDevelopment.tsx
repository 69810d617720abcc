import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { space } from '@/components/theme';
import {
  getProofingOrderMaterialDevListProofingOrderId,
  getProofingOrderMaterialReadyInfoProofingOrderId,
  type MaterialDevLine,
  type MaterialReadyInfo,
} from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BottomOperate } from './BottomOperate';
import { DetailInfo } from './DetailInfo';
import { MaterialDevCard } from './MaterialDevCard';
import { OperationInfo } from './OperationInfo';

/** The materials developed for an order, and whether all of them are there. */
export function MaterialDevelopment({ proofingOrderId }: { proofingOrderId: string }) {
  const order = proofingOrderId || null;
  const load = useLoad(
    getProofingOrderMaterialDevListProofingOrderId,
    order ? { proofingOrderId: order } : null,
  );
  const { data: readyInfo } = useLoad(
    getProofingOrderMaterialReadyInfoProofingOrderId,
    order ? { proofingOrderId: order } : null,
  );
  return (
    <Loaded load={load}>
      {(found) => {
        const lines = asList(found);
        if (lines.length === 0) return <Empty />;
        return <Materials proofingOrderId={proofingOrderId} lines={lines} readyInfo={readyInfo} />;
      }}
    </Loaded>
  );
}

type Props = {
  proofingOrderId: string;
  lines: MaterialDevLine[];
  readyInfo: MaterialReadyInfo | null | undefined;
};

function Materials({ proofingOrderId, lines, readyInfo }: Props) {
  const [saved, setSaved] = useState<MaterialReadyInfo>();
  const [chosen, setChosen] = useState<MaterialDevLine>();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {lines.map((line, index) => (
          <MaterialDevCard
            key={index}
            line={line}
            showDetail={() => {
              setChosen(line);
              setOpen(true);
            }}
          />
        ))}
        <OperationInfo info={saved ?? readyInfo} />
      </ScrollView>
      <BottomOperate proofingOrderId={proofingOrderId} setMaterialReadyInfo={setSaved} />
      <DetailInfo material={chosen} visible={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { paddingHorizontal: space.m, paddingBottom: space.s },
});
