import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function SettingPassWordRoute() {
  return <Placeholder name="SettingPassWord" />;
}
