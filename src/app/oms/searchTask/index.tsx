import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SearchTaskRoute() {
  return <Placeholder name="SearchTask" />;
}
