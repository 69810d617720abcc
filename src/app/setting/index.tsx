import { useLocalSearchParams } from 'expo-router';

import { Setting } from '@/srceens/Account/Setting/Setting';

export default function SettingRoute() {
  const { currentIndex } = useLocalSearchParams<{ currentIndex?: string }>();
  return <Setting currentIndex={currentIndex} />;
}
