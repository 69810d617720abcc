import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function EditPassWordRoute() {
  return <Placeholder name="EditPassWord" />;
}
