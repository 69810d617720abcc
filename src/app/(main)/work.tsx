import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function WorkPageRoute() {
  return <Placeholder name="WorkPage" />;
}
