import { Image, StyleSheet, Text, View } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { space, text } from '@/components/theme';
import { usePageName } from '@/device/page';

/** Shown for an address that no screen has. */
export function UnmatchedPage() {
  usePageName('未找到页面');
  return (
    <Layout leftExtra={<BackIcon />} scroll={false}>
      <View style={styles.centre}>
        <Image source={require('../../../assets/unmatched_logo.png')} />
        <Text style={text.muted}>页面飞走了</Text>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
});
