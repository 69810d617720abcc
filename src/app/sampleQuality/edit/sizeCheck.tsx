import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SizeCheckPageRoute() {
  return <Placeholder name="SizeCheckPage" />;
}
