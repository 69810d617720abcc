import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function HomePageRoute() {
  return <Placeholder name="HomePage" />;
}
