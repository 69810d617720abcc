import { Tabs } from 'expo-router';

/** The least that an app of this kind can be: what ours costs is told as a multiple of it. */
export default function Layout() {
  return <Tabs screenOptions={{ headerShown: false }} />;
}
