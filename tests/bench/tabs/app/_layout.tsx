import { Stack } from 'expo-router';

/** The plainest app with a page of tabs: what opening one of ours costs is told as a multiple of it. */
export default function Layout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
