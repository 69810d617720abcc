import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStore } from 'zustand';

import { Loaded } from '@/components/Empty/Loaded';
import { FooterButton } from '@/components/Layout/PageFooter';
import { color, panel, space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import {
  deleteInternalAuditResultInternalAuditProductId,
  getInternalAuditProductInternalAuditProductId,
  postInternalAuditModifyResult,
  postInternalAuditResult,
  type InternalAuditProductRow,
} from '@/services/developecenter/internalAudit';
import { dataOf } from '@/utils/request';
import { useHasBeen } from '@/utils/useHasBeen';
import { useLoad } from '@/utils/useLoad';
import { useSubmit } from '@/utils/useSubmit';

import { markReviewed } from '../internalAuditStore';
import { BgInfo } from './BgInfo';
import { InternalAuditReviewContent } from './InternalAuditReviewContent';
import { enter, forgetDraft, formOf, loadReview, reviewDrafts, reviewFrom } from './reviewForm';
import { StartWrapper } from './StartWrapper';

type Props = {
  sample: InternalAuditProductRow;
  page: number;
  method: number;
  /** This is the page that is shown. Pages that only pass by in a swipe load nothing. */
  isCurrent: boolean;
  onDetail: (sampleId: string) => void;
  onReviewed: () => void;
};

/** One sample, and what the user thinks of it. */
export function InternalAuditReviewCard({
  sample,
  page,
  method,
  isCurrent,
  onDetail,
  onReviewed,
}: Props) {
  const { id, currentIsAudit: isReviewed } = sample;
  const isAsked = useHasBeen(isCurrent);
  const review = useLoad(loadReview, isAsked ? { internalAuditResultId: id } : null);
  const count = review.data?.internalAuditorCount ?? 0;
  const draft = useStore(reviewDrafts, (drafts) => drafts[id]);
  const form = formOf(review.data, method, draft);

  /** What failed may have been done all the same, if only its reply was lost. */
  const checkRow = async (failure: unknown) => {
    const question = { internalAuditProductId: id };
    const reply = await getInternalAuditProductInternalAuditProductId(question).catch(() => null);
    const row = dataOf(reply);
    if (row && row.currentIsAudit !== isReviewed) {
      markReviewed(id, row.currentIsAudit);
      void review.reload();
    }
    throw failure;
  };
  const finish = (message: string, isNowReviewed: boolean) => {
    Toast.success(message);
    markReviewed(id, isNowReviewed);
    void review.reload();
    onReviewed();
  };
  const submit = useSubmit(async () => {
    const body = reviewFrom(form, id);
    if (!body) return Toast.warn('请选择评审结果');
    const send = isReviewed ? postInternalAuditModifyResult : postInternalAuditResult;
    await send(body).catch(checkRow);
    review.correct(() => ({ ...body, internalAuditorCount: isReviewed ? count : count + 1 }));
    // If the review couldn't be loaded, there is none to correct, and what was entered is shown in its place.
    if (review.data) forgetDraft(id, draft);
    finish('评审成功', true);
  });
  const remove = useSubmit(async () => {
    const question = { internalAuditProductId: id };
    await deleteInternalAuditResultInternalAuditProductId(question).catch(checkRow);
    review.correct(() => ({ internalAuditorCount: Math.max(0, count - 1) }));
    forgetDraft(id, reviewDrafts.getState()[id]);
    finish('删除评论成功', false);
  }, submit);

  const editor = (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={upAndDownOnly}
        contentContainerStyle={styles.content}
      >
        <StartWrapper
          method={method}
          value={form.result}
          onChange={(result) => enter(id, { result })}
        />
        <InternalAuditReviewContent form={form} onChange={(changes) => enter(id, changes)} />
      </ScrollView>
      <View style={styles.buttons}>
        {isReviewed && (
          <FooterButton type="default" onPress={remove}>
            删除评审
          </FooterButton>
        )}
        <FooterButton onPress={submit}>{isReviewed ? '重新提交' : '提交'}</FooterButton>
      </View>
    </>
  );
  return (
    <View style={styles.card}>
      <BgInfo
        sample={sample}
        page={page}
        reviewerCount={review.data === undefined ? undefined : count}
        onDetail={() => onDetail(id)}
      />
      {/* Saved from an empty form, a review would lose what it says. */}
      {isReviewed ? (
        <Loaded load={{ ...review, isLoading: review.isLoading || !isAsked }}>
          {() => editor}
        </Loaded>
      ) : (
        editor
      )}
    </View>
  );
}

/** In a browser, the card itself scrolls only up and down. A swipe to the side turns the pages. */
const upAndDownOnly = { touchAction: 'pan-y' } as ViewStyle;

const styles = StyleSheet.create({
  card: { ...panel, flex: 1, overflow: 'hidden' },
  content: { padding: space.m },
  buttons: {
    flexDirection: 'row',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderTopWidth: 1,
    borderColor: color.background,
  },
});
