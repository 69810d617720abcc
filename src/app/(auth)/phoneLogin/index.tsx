import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PhoneLoginRoute() {
  return <Placeholder name="PhoneLogin" />;
}
