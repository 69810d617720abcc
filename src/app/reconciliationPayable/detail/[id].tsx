import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PayableDetailRoute() {
  return <Placeholder name="PayableDetail" />;
}
