import { Link, router } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';

export function Modal() {
  return (
    <View style={styles.centre}>
      {!router.canGoBack() && <Link href="/">Dismiss</Link>}
      <StatusBar style="light" />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
