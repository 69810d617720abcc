import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function CreateMultiVersionRoute() {
  return <Placeholder name="CreateMultiVersion" />;
}
