import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function LogOutAccountRoute() {
  return <Placeholder name="LogOutAccount" />;
}
