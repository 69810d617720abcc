import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function BasicSettingRoute() {
  return <Placeholder name="BasicSetting" />;
}
