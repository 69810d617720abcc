import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function MessageInfoRoute() {
  return <Placeholder name="MessageInfo" />;
}
