import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function EditPhoneRoute() {
  return <Placeholder name="EditPhone" />;
}
