import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SettingRoute() {
  return <Placeholder name="Setting" />;
}
