import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackIcon } from '@/components/Layout/BackIcon';
import { PageTitle } from '@/components/Layout/PageTitle';
import { color, fontSize, space } from '@/components/theme';
import { PictureView } from '@/device/picture';

import { GuideButton } from './GuideButton';

/** Asks an invited supplier whether there is an account already. */
export function GuidePage() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <PictureView
        source={require('../../../../assets/oms/guide/background.png')}
        style={styles.picture}
      />
      <View style={[styles.header, { top }]}>
        <BackIcon />
        <PageTitle style={styles.title}>品牌邀请协同</PageTitle>
        <View style={styles.balance} />
      </View>
      <View style={styles.question}>
        <Text style={styles.words}>是否已注册Varnelo企业账户？</Text>
        <GuideButton>已注册，去登录</GuideButton>
        <GuideButton type="default">未注册，去注册企业账户</GuideButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  picture: { width: '100%', aspectRatio: 1.3 },
  header: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 56,
    paddingHorizontal: space.m,
  },
  title: { flex: 1, textAlign: 'center' },
  // As wide as the arrow.
  balance: { width: 24 },
  question: { gap: space.l, padding: space.l },
  words: {
    marginBottom: space.l,
    fontSize: fontSize.large,
    lineHeight: 34,
    color: color.text,
    textAlign: 'center',
  },
});
