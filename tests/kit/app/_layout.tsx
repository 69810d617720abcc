import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';

import { fonts } from '@/components/Icon/fonts';
import { PortalConfigProvider } from '@/components/Portal/PortalConfigProvider';

const fontMap = Object.fromEntries(fonts.map(({ fontName, fontPath }) => [fontName, fontPath]));

/** A small app of its own that shows every part of the kit, from the same sources as the product. */
export default function KitLayout() {
  const [loaded] = useFonts(fontMap);
  if (!loaded) return null;
  return (
    <PortalConfigProvider>
      <Stack screenOptions={{ headerShown: false }} />
    </PortalConfigProvider>
  );
}
