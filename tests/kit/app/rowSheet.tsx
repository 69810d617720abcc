import { useState } from 'react';
import { Text, View } from 'react-native';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { space, text } from '@/components/theme';

const styles = Array.from({ length: 200 }, (_, index) => `款式 ${index + 1}`);

/** A list in a sheet that belongs to the row of another list. */
export default function RowSheet() {
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="列表中的弹层" scroll={false}>
      <VirtualList data={['第 1 行']} keyExtractor={String} renderItem={() => <Row />} />
    </Layout>
  );
}

function Row() {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ padding: space.m }}>
      <ButtonWrapper onPress={() => setOpen(true)}>选择款式</ButtonWrapper>
      <BottomSheetModal title="选择款式" visible={isOpen} onClose={setOpen}>
        <VirtualList
          data={styles}
          keyExtractor={String}
          renderItem={({ item }) => <Text style={[text.body, { padding: space.m }]}>{item}</Text>}
        />
      </BottomSheetModal>
    </View>
  );
}
