import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function MenuRoute() {
  return <Placeholder name="Menu" />;
}
