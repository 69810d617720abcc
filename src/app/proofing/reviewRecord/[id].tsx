import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ReviewRecordRoute() {
  return <Placeholder name="ReviewRecord" />;
}
