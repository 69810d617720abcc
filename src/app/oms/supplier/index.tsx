import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function CustomerProfilePageRoute() {
  return <Placeholder name="CustomerProfilePage" />;
}
