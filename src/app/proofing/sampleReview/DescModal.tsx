import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function DescModalRoute() {
  return <Placeholder name="DescModal" />;
}
