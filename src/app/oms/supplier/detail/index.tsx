import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function CustomerProfileDetailRoute() {
  return <Placeholder name="CustomerProfileDetail" />;
}
