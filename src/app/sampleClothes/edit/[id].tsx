import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function EditRoute() {
  return <Placeholder name="Edit" />;
}
