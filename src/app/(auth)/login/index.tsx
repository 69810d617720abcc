import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function LoginRoute() {
  return <Placeholder name="Login" />;
}
