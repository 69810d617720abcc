import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { OwnAvatar } from '@/components/Avatar/OwnAvatar';
import { useChangeAvatar } from '@/components/Avatar/useChangeAvatar';
import { LoadFailed } from '@/components/Empty/LoadFailed';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import {
  postAmUserUpdateNickName,
  postAmUserUpdateUserName,
} from '@/services/permissioncenter/amUser';
import { getUserId } from '@/store/getUserId';
import { userStore } from '@/store/userStore';
import { useLoad } from '@/utils/useLoad';

import { authFormStore } from '../parts/authFormStore';
import { EditDialog, type Edit } from './EditDialog';
import { SettingCard } from './SettingCard';

const nickName: Edit = {
  title: '姓名',
  save: (newNickName) => postAmUserUpdateNickName({ newNickName }),
  done: '修改姓名成功',
};

const userName: Edit = {
  title: '账号',
  hint: '修改账号后，需立即重新登录',
  save: (newUserName) => postAmUserUpdateUserName({ newUserName }),
  done: '修改账号成功',
};

const deletion = {
  title: '账号注销',
  hint: '提交申请，删除所有数据，永久注销',
  onPress: () => router.push('/setting/logOutAccount'),
};

export function PersonalSetting() {
  const baseInfo = useStore(userStore, (state) => state.baseInfo);
  const [edit, setEdit] = useState<Edit | null>(null);
  const avatar = useChangeAvatar();
  const user = useLoad(getUserId, baseInfo.id ? null : 'signed in');
  if (user.failure) return <LoadFailed onRetry={user.reload} />;

  const hint = user.isLoading ? '加载中...' : '请选择';
  const phone = baseInfo.loginPhone ?? '';
  // Until the user's record is there, the area code is that of China.
  const areaCode = baseInfo.id ? String(baseInfo.loginPhoneAreaCode ?? '') : '86';
  /** The page starts with the own number, and not with that of whoever was signed in before. */
  const openWithPhone = (page: '/setting/editPhone' | '/setting/editPassWord', code: string) => {
    authFormStore.setState({ phoneLoginInfo: { phone, areaCode: code } });
    router.push(page);
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SettingCard
        title="基本信息"
        rows={[
          { title: '头像', value: <OwnAvatar {...avatar} size={32} />, onPress: avatar.change },
          { title: '姓名', value: baseInfo.nickName, hint, onPress: () => setEdit(nickName) },
          { title: '账号', value: baseInfo.userName, hint, onPress: () => setEdit(userName) },
        ]}
      />
      <SettingCard
        title="安全信息"
        rows={[
          {
            title: '手机号',
            value: phone && (areaCode ? `+ ${areaCode}  ${phone}` : phone),
            hint,
            onPress: () => openWithPhone('/setting/editPhone', areaCode),
          },
          {
            title: '邮箱',
            value: baseInfo.email,
            hint,
            onPress: () => router.push('/setting/editEmail'),
          },
          {
            title: '密码',
            value: <Text style={text.link}>设置密码 / 修改密码</Text>,
            onPress: () => openWithPhone('/setting/editPassWord', areaCode || '86'),
          },
          { title: '多因子设置', value: <SecondFactorHint /> },
        ]}
      />
      <SettingCard rows={[deletion]} />
      {edit && <EditDialog {...edit} onClose={() => setEdit(null)} />}
    </ScrollView>
  );
}

/** The second factor is switched on and off by the enterprise. */
function SecondFactorHint() {
  return (
    <View style={styles.secondFactor}>
      <Text style={text.muted}>开启后,需要进行多重认证</Text>
      <Icon name="tixing" size={16} color={color.secondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m },
  secondFactor: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
