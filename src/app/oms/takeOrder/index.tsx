import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function TakeOrderRoute() {
  return <Placeholder name="TakeOrder" />;
}
