import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ApplyPageRoute() {
  return <Placeholder name="ApplyPage" />;
}
