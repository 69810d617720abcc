import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function CommonSearchRoute() {
  return <Placeholder name="CommonSearch" />;
}
