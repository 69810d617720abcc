import { router } from 'expo-router';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { AlertModal } from '@/components/Sheet/AlertModal';
import { color, fontSize, space, text } from '@/components/theme';
import { openInstalledApp } from '@/device/installedApp';
import { settings } from '@/utils/settings';

import { GuideButton } from './GuideButton';

/** Presents the app, and opens it or the store that has it. */
export function DownloadPage() {
  const [message, setMessage] = useState('');
  const download = () => {
    const isElsewhere = openInstalledApp({
      appAddress: 'varnelomobile://',
      storePages: { android: settings.packageDownload, ios: settings.appStorePage },
      tell: setMessage,
    });
    if (!isElsewhere) router.push('/');
  };
  return (
    <Layout bgType="default" leftExtra={<BackIcon />} centerExtra="品牌邀请协同">
      <View style={styles.page}>
        <Image source={require('../../../../assets/oms/guide/logo.png')} style={styles.logo} />
        <Text style={styles.name}>VarneloOMS</Text>
        <Text style={text.muted}>
          VarneloOMS是面向服饰企业及其供应商的供应链协同平台，接单、送货、跟单、对账都在一处完成，让双方随时看到同一份进度。
        </Text>
        <GuideButton onPress={download}>点击下载APP</GuideButton>
      </View>
      <AlertModal message={message} visible={message !== ''} onClose={() => setMessage('')} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.xl, padding: space.l, paddingTop: 64 },
  logo: { alignSelf: 'center', width: 96, height: 96 },
  name: { fontSize: fontSize.large, lineHeight: 34, color: color.text, textAlign: 'center' },
});
