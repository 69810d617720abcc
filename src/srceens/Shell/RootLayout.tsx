import { Stack } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';

import { AuthProvider } from '@/business/Auth/AuthProvider';
import { Boundary } from '@/components/Empty/Boundary';
import { PortalConfigProvider } from '@/components/Portal/PortalConfigProvider';
import { fixTextSize } from '@/components/Text/fixTextSize';
import { color } from '@/components/theme';

import { AboveButtons } from './AboveButtons';
import { LostReplies } from './LostReplies';
import { PageFrame } from './PageFrame';
import { useInitQuickAction } from './useInitQuickAction';
import { useQuickAction } from './useQuickAction';
import { useSplash } from './useSplash';
import { useUpdates } from './useUpdates';

fixTextSize();

/** Holds the splash until the app is prepared, then shows the screens with what stands above them. */
export function RootLayout() {
  const [ready, onLayout] = useSplash();
  useQuickAction();
  useInitQuickAction();
  useUpdates();
  if (!ready) return null;
  return (
    <Boundary>
      <AboveButtons>
        <PortalConfigProvider>
          <AuthProvider>
            <View role="main" style={styles.root} onLayout={onLayout}>
              <StatusBar style="dark" />
              <RootLayoutNav />
            </View>
            <LostReplies />
          </AuthProvider>
        </PortalConfigProvider>
      </AboveButtons>
    </Boundary>
  );
}

const screenOptions = {
  // Pages draw their own. As an option of each page, this would draw the whole stack again when one opens.
  headerShown: false,
  // From the edge only: anywhere else, a finger that wants to scroll or draw would leave a filled form.
  fullScreenGestureEnabled: false,
  headerStyle: { backgroundColor: '#f4511e' },
  headerTintColor: color.white,
  headerTitleStyle: { fontWeight: 'bold' },
} as const;

/** Opens in place of the page below, as if it were a state of it. */
const inPlace = { animation: 'none' } as const;

function RootLayoutNav() {
  return (
    <Stack
      screenOptions={screenOptions}
      screenLayout={({ children }) => <PageFrame>{children}</PageFrame>}
    >
      <Stack.Screen name="(search)/search" options={inPlace} />
      <Stack.Screen name="(search)/company" options={inPlace} />
    </Stack>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, justifyContent: 'flex-end', backgroundColor: color.background },
});
