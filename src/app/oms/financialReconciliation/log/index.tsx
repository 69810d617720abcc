import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function LogRoute() {
  return <Placeholder name="Log" />;
}
