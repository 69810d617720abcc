import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function WelcomeRoute() {
  return <Placeholder name="Welcome" />;
}
