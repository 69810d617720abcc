import { Setting } from '@/srceens/Account/setting/Setting';
import { useRouteTexts } from '@/utils/useRouteTexts';

export default function SettingRoute() {
  const { currentIndex } = useRouteTexts<'currentIndex'>();
  return <Setting currentIndex={currentIndex} />;
}
