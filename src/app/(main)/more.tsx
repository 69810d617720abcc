import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function MoreRoute() {
  return <Placeholder name="More" />;
}
