import { postResearchArchiveReviewGetRecords } from '@/services/developecenter/researchArchiveReview';
import { asList } from '@/utils/asList';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { ProofingPage } from '../ProofingPage';
import { WaitingForm } from '../WaitingForm';
import { useLeaveReview } from '../useLeaveReview';
import { ReviewForm } from './ReviewForm';
import { useReviewOptions } from './useReviewOptions';

type Props = {
  proofingOrderId: string;
  raId: string;
  /** The review that is to be changed. Without it a new one is written. */
  recordId?: string;
};

/** The judgement on the sample of an order. */
export function SampleReview({ proofingOrderId, raId, recordId }: Props) {
  const place = { researchArchiveId: raId, proofingOrderId, recordId };
  const leave = useLeaveReview();
  const options = useReviewOptions();
  const saved = useLoad(postResearchArchiveReviewGetRecords, recordId ? place : null);
  const [record] = asList(saved.data?.records);
  // A saved review is shown once all options are there: without them, parts of it would be missing.
  const needed = together(saved, ...Object.values(options));
  return (
    <ProofingPage title="打样评审" onBack={leave}>
      {recordId && !(needed.data && record) ? (
        <WaitingForm proofingOrderId={proofingOrderId} load={needed} />
      ) : (
        <ReviewForm place={place} options={options} record={record} />
      )}
    </ProofingPage>
  );
}
