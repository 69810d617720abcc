import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SearchDetailRoute() {
  return <Placeholder name="SearchDetail" />;
}
