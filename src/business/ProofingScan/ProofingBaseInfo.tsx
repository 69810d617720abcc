import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { Fact } from '@/components/Text/Fact';
import { panel, space, text } from '@/components/theme';
import type { ArchiveDto, MyTaskDto } from '@/services/developecenter/proofingOrder';
import { proofingScanStore } from '@/store/proofingScanStore';
import { asList } from '@/utils/asList';
import { formatText } from '@/utils/format';
import { skuText } from '@/utils/text';

type Props = {
  /** A task of the order: of a shared one, the SKU comes first. */
  data?: MyTaskDto;
  /** Another order than the scanned one; null while it isn't known. */
  order?: ArchiveDto | null;
};

/** A proofing order and its sample, the scanned one unless told otherwise. */
export function ProofingBaseInfo({ data, order: given }: Props) {
  const scanned = useStore(proofingScanStore, (state) => state.scanDetail?.archiveDto);
  const order = given === undefined ? scanned : given;
  const code = formatText(order?.poCode);
  const share = asList(data?.skuDtos).find(({ reportId }) => reportId === data?.reportId);
  return (
    <View style={styles.row}>
      <GarmentPicture url={order?.imgUrl} size={96} />
      <View style={styles.lines}>
        <Text style={text.strong}>{data?.multiParticipation ? skuText(share) : code}</Text>
        {data?.multiParticipation && <Text style={text.note}>{code}</Text>}
        <Text style={text.note}>{formatText(order?.templateTypeName)}</Text>
        <Fact label="样衣:" value={`[${formatText(order?.raCode)}]${formatText(order?.raName)}`} />
        <Fact label="设计师:" value={order?.designer} empty="" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...panel, flexDirection: 'row', gap: space.m, marginBottom: space.m, padding: space.m },
  lines: { flex: 1, gap: space.xs },
});
