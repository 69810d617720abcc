import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { SimpleTable, type SimpleColumn } from '@/components/SimpleTable/SimpleTable';
import { color, radius, space, text } from '@/components/theme';
import type { MaterialAmount, MaterialColor } from '@/services/oms/informationPackage';
import { withCode } from '@/utils/text';

import type { Material } from './material';
import { MaterialFacts } from './MaterialFacts';
import { SupplierLine } from './SupplierLine';

type Props = {
  visible: boolean;
  onClose: () => void;
  material: Material | undefined;
  picture: ReactNode;
};

/** Everything about one material, with its use in each colour and size of the garment. */
export function MaterialSheet({ visible, onClose, material, picture }: Props) {
  return (
    <BottomSheetModal title="物料详情" visible={visible} onClose={onClose}>
      {material && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.head}>
            <View style={styles.picture}>{picture}</View>
            <View style={styles.names}>
              <Text style={styles.title}>{material.mtName}</Text>
              <Text style={text.note}>{material.mtCode}</Text>
              <SupplierLine {...material} />
            </View>
          </View>
          <View style={styles.panel}>
            <MaterialFacts material={material} />
          </View>
          <Text style={styles.title}>物料颜色</Text>
          <SimpleTable columns={colorColumns} dataSource={material.colors ?? []} />
          <Text style={styles.title}>物料用量</Text>
          <SimpleTable columns={amountColumns} dataSource={material.amounts ?? []} />
        </ScrollView>
      )}
    </BottomSheetModal>
  );
}

const colorColumns: SimpleColumn<MaterialColor>[] = [
  {
    title: '成衣颜色',
    dataIndex: 'linkColorName',
    render: (name, { linkColorCode }) => withCode(linkColorCode, name),
  },
  {
    title: '物料颜色',
    dataIndex: 'mtColorName',
    render: (name, { mtColorCode }) => withCode(mtColorCode, name),
  },
];

const amountColumns: SimpleColumn<MaterialAmount>[] = [
  {
    title: '尺码',
    dataIndex: 'linkSizeName',
    render: (name, { linkShapeName: shape }) => `${name ?? ''}${shape ? `(${shape})` : ''}`,
  },
  { title: '规格', dataIndex: 'mtSpecName' },
  { title: '用量', dataIndex: 'amount' },
];

const styles = StyleSheet.create({
  content: { gap: space.s, padding: space.m, paddingTop: 0 },
  head: { flexDirection: 'row', gap: space.m },
  picture: { width: 64, height: 64, borderRadius: radius.m, overflow: 'hidden' },
  names: { flex: 1 },
  title: { ...text.strong },
  panel: { padding: space.m, borderRadius: radius.m, backgroundColor: color.background },
});
