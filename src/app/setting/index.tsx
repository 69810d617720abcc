import { useLocalSearchParams } from 'expo-router';

import { Setting } from '@/srceens/Account/setting/Setting';

export default function SettingRoute() {
  const { currentIndex } = useLocalSearchParams<{ currentIndex?: string }>();
  return <Setting currentIndex={currentIndex} />;
}
