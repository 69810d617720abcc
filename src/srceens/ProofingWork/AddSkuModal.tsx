import { xor } from 'es-toolkit';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { TouchArea } from '@/components/Button/TouchArea';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { Empty } from '@/components/Empty/Empty';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { Fact } from '@/components/Text/Fact';
import { Toast } from '@/components/Toast/Toast';
import { color, radius, space } from '@/components/theme';
import { skuText } from '@/utils/text';

import type { ProofingSkuLine } from './useSkuLines';

type Props<Line> = {
  /** What was removed. */
  lines: Line[];
  visible: boolean;
  onClose: () => void;
  onSelectConfirm: (chosen: Line[]) => void;
};

/** Takes removed SKUs back into a form. */
export function AddSkuModal<Line extends ProofingSkuLine>({
  visible,
  onClose,
  ...list
}: Props<Line>) {
  return (
    <BottomSheetModal title="添加打样SKU" visible={visible} onClose={onClose}>
      <RemovedLines {...list} onClose={onClose} />
    </BottomSheetModal>
  );
}

function RemovedLines<Line extends ProofingSkuLine>({
  lines,
  onClose,
  onSelectConfirm,
}: Omit<Props<Line>, 'visible'>) {
  const [chosen, setChosen] = useState<Line[]>([]);
  const confirm = () => {
    if (lines.length === 0) {
      Toast('请选择SKU');
      return;
    }
    onSelectConfirm(lines.filter((line) => chosen.includes(line)));
    onClose();
  };
  return (
    <>
      <FlatList
        data={lines}
        keyExtractor={({ id }) => id}
        ListEmptyComponent={Empty}
        contentContainerStyle={styles.content}
        renderItem={({ item: line }) => {
          const isChosen = chosen.includes(line);
          const toggle = () => setChosen(xor(chosen, [line]));
          return (
            <TouchArea onPress={toggle} style={styles.row}>
              <Checkbox value={isChosen} onChange={toggle} aria-label={skuText(line)} isRound />
              <GarmentPicture url={line.imageUrl} size={64} />
              <View>
                <Fact label="颜色:" value={line.colorName} />
                <Fact label="尺码:" value={line.sizeName} />
                <Fact label="号型:" value={line.shapeName} />
              </View>
            </TouchArea>
          );
        }}
      />
      <SheetFooter
        cancelText="取消"
        onCancel={onClose}
        confirmText="确定"
        confirmIcon="a-tongyongaHduigou"
        onConfirm={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, minHeight: 300, gap: space.s, paddingHorizontal: space.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.s,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
