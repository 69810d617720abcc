import { useState } from 'react';
import { Animated, Image, PanResponder, ScrollView, StyleSheet, Text, View } from 'react-native';

import { TechnologyView } from '@/business/QualityCheck/TechnologyView';
import { useStyleInstructions } from '@/business/QualityCheck/useStyleInstructions';
import { Pressable } from '@/components/Button/Pressable';
import { Loaded } from '@/components/Empty/Loaded';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { space, text } from '@/components/theme';
import type { QcSizeValue } from '@/services/productordercenter/productQc';
import { together } from '@/utils/together';

import { SizeTable } from '../SizeTable';

type Props = { productId: string | undefined; measured: QcSizeValue[] | null | undefined };

/** The instructions of the style at hand, in a sheet. Its button can be moved out of the way. */
export function TechnologyButton({ productId, measured }: Props) {
  const instructions = useStyleInstructions(productId);
  const { size, technology } = instructions;
  const [isOpen, setOpen] = useState(false);
  const [{ offset, drag }] = useState(createDrag);
  return (
    <>
      <Animated.View
        {...drag.panHandlers}
        style={[styles.place, { transform: offset.getTranslateTransform() }]}
      >
        <Pressable role="button" aria-label="工艺指示" onPress={() => setOpen(true)}>
          <Image
            source={require('../../../../assets/finishProduct/book.png')}
            style={styles.book}
          />
        </Pressable>
      </Animated.View>
      <BottomSheetModal title="工艺指示" visible={isOpen} onClose={setOpen}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <Loaded load={together(size, technology)}>
            {() => <TechnologyView instruction={technology.data} />}
          </Loaded>
          <View>
            <Text style={text.strong}>尺寸质检</Text>
            <SizeTable instructions={instructions} measured={measured} />
          </View>
        </ScrollView>
      </BottomSheetModal>
    </>
  );
}

/** A press that moves is a drag, and the button stays where it is left. */
function createDrag() {
  const offset = new Animated.ValueXY();
  const drag = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => Math.hypot(dx, dy) > 5,
    onPanResponderGrant: () => offset.extractOffset(),
    onPanResponderMove: Animated.event([null, { dx: offset.x, dy: offset.y }], {
      useNativeDriver: false,
    }),
  });
  return { offset, drag };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 80, bottom: 120 },
  book: { width: 90, height: 90 },
  sheet: { gap: space.m, paddingHorizontal: space.m, paddingBottom: space.m },
});
