import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { color, space } from '@/components/theme';

import { SettingCard, type SettingRow } from './SettingCard';
import { useSignOut } from './useSignOut';

const openAccount = () => router.push('/setting');

const rows: SettingRow[] = [
  { title: '个人信息与账号安全', onPress: openAccount },
  { title: '新消息通知', onPress: openAccount },
];

export function BasicSetting() {
  const [isAsking, setAsking] = useState(false);
  const signOut = useSignOut();
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="设置">
      <View style={styles.page}>
        <SettingCard rows={rows} />
        <ButtonWrapper
          icon="a-tongyongaMqiehuan"
          btnStyle={styles.signOut}
          onPress={() => setAsking(true)}
        >
          退出登录
        </ButtonWrapper>
      </View>
      <ConfirmModal visible={isAsking} onClose={setAsking} handleConfirm={signOut}>
        请确认是否需要退出
      </ConfirmModal>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.s, padding: space.m },
  signOut: { height: 48, borderColor: color.remove, backgroundColor: color.remove },
});
