import { Text } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';
import { postResearchArchiveReviewGetRecords } from '@/services/developecenter/researchArchiveReview';
import { useLoad } from '@/utils/useLoad';

import { leaveReview } from '../leaveReview';
import { together } from '../together';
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
  const options = useReviewOptions();
  const saved = useLoad(postResearchArchiveReviewGetRecords, recordId ? place : null);
  const record = saved.data?.records?.[0];
  return (
    <Layout
      scroll={false}
      leftExtra={<BackIcon onPress={() => leaveReview(proofingOrderId)} />}
      centerExtra={
        <Text role="heading" style={text.title}>
          打样评审
        </Text>
      }
    >
      {recordId ? (
        <Loaded load={together(saved, ...Object.values(options))}>
          {() => (record ? <ReviewForm {...{ place, options, record }} /> : <Empty />)}
        </Loaded>
      ) : (
        <ReviewForm place={place} options={options} />
      )}
    </Layout>
  );
}
