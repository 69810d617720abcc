import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TabView, type Route, type TabViewProps } from 'react-native-tab-view';

import { color } from '@/components/theme';

/** Builds a scene when its tab is first shown, and no neighbour with it. */
export function CustomTabView<Tab extends Route>(props: TabViewProps<Tab>) {
  return <TabView lazy lazyPreloadDistance={0} {...props} renderLazyPlaceholder={Waiting} />;
}

function Waiting() {
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color={color.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
