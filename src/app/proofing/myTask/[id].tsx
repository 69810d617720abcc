import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function MyTaskRoute() {
  return <Placeholder name="MyTask" />;
}
