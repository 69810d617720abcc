import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function OmsSampleListRoute() {
  return <Placeholder name="OmsSampleList" />;
}
