import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function QualityProjectPageRoute() {
  return <Placeholder name="QualityProjectPage" />;
}
