import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ManagePageRoute() {
  return <Placeholder name="ManagePage" />;
}
