import { ScrollView, StyleSheet, Text } from 'react-native';

import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { SimpleTable, type SimpleColumn } from '@/components/SimpleTable/SimpleTable';
import { Loaded } from '@/components/Empty/Loaded';
import { space, text } from '@/components/theme';
import {
  getMaterialIdDetail,
  type MaterialColor,
  type MaterialSpec,
} from '@/services/MaterialCenter/material';
import type { MaterialDevLine } from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

type Props = { material: MaterialDevLine | undefined; visible: boolean; onClose: () => void };

/** The colours and specifications in which a material can be had. */
export function DetailInfo({ material, visible, onClose }: Props) {
  return (
    <BottomSheetModal title={material?.mtName ?? ''} visible={visible} onClose={onClose}>
      {material && <Content materialId={material.mtId} />}
    </BottomSheetModal>
  );
}

function Content({ materialId }: { materialId: string }) {
  const load = useLoad(getMaterialIdDetail, materialId ? { id: materialId } : null);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Loaded load={load}>
        {(detail) => (
          <>
            <Text style={styles.title}>颜色信息</Text>
            <SimpleTable columns={colorColumns} dataSource={asList(detail?.colorList)} />
            <Text style={styles.title}>规格信息</Text>
            <SimpleTable columns={specColumns} dataSource={asList(detail?.specList)} />
          </>
        )}
      </Loaded>
    </ScrollView>
  );
}

const oneLine = (value?: string | null) => (
  <Text numberOfLines={1} style={text.small}>
    {value}
  </Text>
);

const colorColumns: SimpleColumn<MaterialColor>[] = [
  { title: '颜色编码', dataIndex: 'colorCode', render: oneLine },
  { title: '颜色名称', dataIndex: 'colorName', render: oneLine },
  { title: '潘通色号', dataIndex: 'pantoneColorNumber', render: oneLine },
  { title: '供应商色号', dataIndex: 'supplierColorNumber', render: oneLine },
];

const specColumns: SimpleColumn<MaterialSpec>[] = [
  { title: '规格编码', dataIndex: 'specCode', render: oneLine },
  { title: '规格名称', dataIndex: 'specName', render: oneLine },
];

const styles = StyleSheet.create({
  content: { gap: space.s, minHeight: 240, padding: space.m, paddingTop: 0 },
  title: { ...text.strong },
});
