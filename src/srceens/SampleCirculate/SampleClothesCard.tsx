import { StyleSheet, View } from 'react-native';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { circulationStates } from '@/business/SampleGarment/states';
import type { RowProps } from '@/components/BaseList/ListRow';
import { RowHeader } from '@/components/BaseList/RowHeader';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, space } from '@/components/theme';
import type { SampleCirculateRecord } from '@/services/warehousecenter/sampleCirculate';

import { GarmentFacts } from './GarmentFacts';

export function SampleClothesCard(row: RowProps<SampleCirculateRecord>) {
  const { sampleCode, status, imgUrl, templateTypeName } = row.listItem;
  return (
    <View style={styles.card}>
      <RowHeader row={row} title={sampleCode}>
        <StatusWrapper value={status} options={circulationStates} />
      </RowHeader>
      <View style={styles.body}>
        <GarmentPicture
          url={imgUrl || require('../../../assets/base.png')}
          size={96}
          type={templateTypeName}
        />
        <GarmentFacts record={row.listItem} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.s,
    padding: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  body: { flexDirection: 'row', gap: space.m },
});
