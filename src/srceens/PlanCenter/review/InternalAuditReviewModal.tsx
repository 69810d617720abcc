import { router } from 'expo-router';

import { DarkWindow } from '@/components/Image/DarkWindow';

import { forgetResults } from './reviewForm';
import { ReviewPages } from './ReviewPages';

type Props = {
  /** The sample that is reviewed first. Null closes the window. */
  sampleId: string | null;
  method: number;
  onClose: () => void;
  /** After every review that was sent, changed or deleted. */
  onReviewed: () => void;
};

/** The whole screen for reviews, sample by sample. `takePages` says which. */
export function InternalAuditReviewModal({ sampleId, method, onClose, onReviewed }: Props) {
  const close = () => {
    forgetResults();
    onClose();
  };
  // After a look at the details, the same review goes on.
  const showDetail = (id: string) => {
    onClose();
    router.push({
      pathname: '/planCenter/sampleDetail',
      params: { id, internalAuditMethod: method },
    });
  };
  return (
    <DarkWindow label="评审" visible={sampleId !== null} onClose={close} hasBand={false}>
      {sampleId !== null && (
        <ReviewPages
          firstId={sampleId}
          method={method}
          onDetail={showDetail}
          onReviewed={onReviewed}
        />
      )}
    </DarkWindow>
  );
}
