import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function EditSuccessRoute() {
  return <Placeholder name="EditSuccess" />;
}
