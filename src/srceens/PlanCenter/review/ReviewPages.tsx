import { Suspense, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { BaseImage } from '@/components/Image/BaseImage';
import { Along, Carousel } from '@/components/Image/late';
import { KeyboardAvoidingScrollView } from '@/components/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { color, space, text } from '@/components/theme';
import type { InternalAuditProductRow } from '@/services/developecenter/internalAudit';
import { useLoad } from '@/utils/useLoad';

import { internalAuditStore } from '../internalAuditStore';
import { InternalAuditReviewCard } from './InternalAuditReviewCard';
import { loadReview } from './reviewForm';

type Props = {
  firstId: string;
  method: number;
  onDetail: (sampleId: string) => void;
  onReviewed: () => void;
};

/** A page for each sample that the user may review. */
export function ReviewPages({ firstId, method, onDetail, onReviewed }: Props) {
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const samples = useStore(internalAuditStore, ({ itemList }) => itemList);
  const [currentId, setCurrentId] = useState(firstId);
  // Asks for the first review while the code of the pages is still loading.
  useLoad(loadReview, { internalAuditResultId: firstId });
  return (
    <KeyboardAvoidingScrollView useScrollView={false}>
      <Suspense fallback={<ActivityIndicator color={color.white} style={styles.pages} />}>
        <Carousel
          data={samples}
          keyExtractor={idOf}
          defaultIndex={samples.findIndex(({ id }) => id === firstId)}
          pageWidth={0.94 * width + 2 * gap}
          restTime={200}
          onSnapToItem={(index) => setCurrentId(samples[index].id)}
          renderGround={BgGround}
          renderItem={({ item, index }) => (
            <Along
              page={index}
              translateY={[130, 0, 0]}
              style={[styles.page, { marginTop: top + 44, marginBottom: Math.max(bottom, gap) }]}
            >
              <InternalAuditReviewCard
                sample={item}
                page={index}
                method={method}
                isCurrent={item.id === currentId}
                onDetail={onDetail}
                onReviewed={onReviewed}
              />
            </Along>
          )}
          style={styles.pages}
        />
      </Suspense>
    </KeyboardAvoidingScrollView>
  );
}

const gap = 10;
const idOf = ({ id }: InternalAuditProductRow) => id;

/** The sample's picture, blurred, and what the user is about to do. */
function BgGround({ item, index }: { item: InternalAuditProductRow; index: number }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      {item.productImgUrl && (
        <BaseImage
          url={item.productImgUrl}
          // What is blurred needs no details.
          width={120}
          height={240}
          contentFit="cover"
          blurRadius={20}
          style={styles.backdrop}
        />
      )}
      <Along page={index} translateX={[200, 0, -200]} style={[styles.title, { marginTop: top }]}>
        <Text role="heading" style={styles.titleText}>
          {item.currentIsAudit ? '修改评审' : '评审'}
        </Text>
      </Along>
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: { flex: 1, marginHorizontal: gap },
  ground: { flex: 1, overflow: 'hidden' },
  // A browser's blur fades out towards the edges: they lie outside the screen.
  backdrop: { position: 'absolute', inset: -40, opacity: 0.6 },
  title: { height: 44, justifyContent: 'center', paddingHorizontal: space.xl },
  titleText: { ...text.title, color: color.white, textAlign: 'center' },
});
