import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function EditPhoneSuccessRoute() {
  return <Placeholder name="EditPhoneSuccess" />;
}
