import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SampleReviewRoute() {
  return <Placeholder name="SampleReview" />;
}
