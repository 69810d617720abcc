import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function EditEmailRoute() {
  return <Placeholder name="editEmail" />;
}
