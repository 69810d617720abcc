import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PageRoute() {
  return <Placeholder name="Page" />;
}
