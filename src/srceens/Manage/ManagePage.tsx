import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Empty } from '@/components/Empty/Empty';
import { LoadFailed } from '@/components/Empty/LoadFailed';
import { color, space, text } from '@/components/theme';
import { WebPage } from '@/device/webPage';

import { getReportAddress } from './reportAddress';

/** The platform's reports, a web app of their own. */
export function ManagePage() {
  const { top } = useSafeAreaInsets();
  // The address stays as it is while the page is there: another one would begin the reports anew.
  const [address] = useState(getReportAddress);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (!address) return <Empty content="报表暂不可用" />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {state === 'failed' ? (
        <LoadFailed onRetry={() => setState('loading')} />
      ) : (
        <WebPage
          url={address}
          title="经营报表"
          // After a failure `onLoad` may still be called, for the server's error page.
          onLoad={() => setState((now) => (now === 'failed' ? now : 'loaded'))}
          onFail={() => setState('failed')}
        />
      )}
      {state === 'loading' && (
        <View style={styles.loading}>
          <ActivityIndicator color={color.primary} />
          <Text style={text.muted}>加载中...</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    backgroundColor: color.background,
  },
});
