import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function TakeOrderDetailRoute() {
  return <Placeholder name="TakeOrderDetail" />;
}
