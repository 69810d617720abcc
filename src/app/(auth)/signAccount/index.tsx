import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SignAccountRoute() {
  return <Placeholder name="SignAccount" />;
}
