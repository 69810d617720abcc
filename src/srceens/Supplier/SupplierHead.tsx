import { StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { enabledStates } from '@/components/Status/enabledStates';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { space, text } from '@/components/theme';
import type { SupplierRecord } from '@/services/developecenter/supplier';

import { officeAddress } from './office';

type Props = {
  supplier: SupplierRecord;
  /** What stands for a missing value. */
  empty: string;
};

/** Who the supplier is, on the cards of the list and of the map. */
export function SupplierHead({ supplier, empty }: Props) {
  const { supplierName, status, categoryName, levelName, buyerName } = supplier;
  return (
    <>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {supplierName}
        </Text>
        <StatusWrapper options={enabledStates} value={status ?? 0} />
      </View>
      <Fact label="供应商分类: " value={categoryName} empty={empty} numberOfLines={1} />
      <Fact label="供应商等级: " value={levelName} empty={empty} numberOfLines={1} />
      <Fact label="采购员: " value={buyerName} empty={empty} numberOfLines={1} />
    </>
  );
}

/** The address and how far it is. Without a distance, neither is shown. */
export function SupplierPlace({ supplier }: { supplier: SupplierRecord }) {
  const { distince } = supplier;
  if (!distince) return <Text style={[text.note, styles.place]}>暂无地址信息</Text>;
  return (
    <View style={styles.place}>
      <Text numberOfLines={1} style={text.small}>
        {officeAddress(supplier)}
      </Text>
      <Text style={text.note}>距您{distince}公里</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    marginBottom: space.xs,
  },
  name: { ...text.strong, flex: 1 },
  place: { flex: 1 },
});
