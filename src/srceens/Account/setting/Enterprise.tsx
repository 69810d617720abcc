import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'zustand';

import { LoadFailed } from '@/components/Empty/LoadFailed';
import { space } from '@/components/theme';
import { postAmUserUpdateNickName } from '@/services/permissioncenter/amUser';
import { userStore } from '@/store/userStore';
import { useLoad } from '@/utils/useLoad';

import { EditDialog, type Edit } from './EditDialog';
import { SettingCard } from './SettingCard';
import { updateBaseInfo } from './updateBaseInfo';

const nickName: Edit = {
  title: '昵称',
  save: (newNickName) => postAmUserUpdateNickName({ newNickName }),
  done: '修改昵称成功',
};

const phone: Edit = {
  title: '手机号',
  keyboardType: 'phone-pad',
  save: (text) => updateBaseInfo({ phone: text }),
};

const address: Edit = {
  title: '地址',
  save: (text) => updateBaseInfo({ address: text }),
  done: '修改地址成功',
};

const loadDetail = () => userStore.getState().getAmUserUserDetail();

/** The user in the enterprise's records. */
export function Enterprise() {
  const detail = useStore(userStore, (state) => state.detailInfo);
  const [edit, setEdit] = useState<Edit | null>(null);
  const load = useLoad(loadDetail, {});
  const isKnown = Object.keys(detail).length > 0;
  if (load.failure && !isKnown) return <LoadFailed onRetry={load.reload} />;

  const hint = load.isLoading && !isKnown ? '加载中...' : '请选择';
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SettingCard
        rows={[
          { title: '昵称', value: detail.nickName, hint, onPress: () => setEdit(nickName) },
          { title: '手机号', value: detail.phone, hint, onPress: () => setEdit(phone) },
          {
            title: '邮箱',
            value: detail.email,
            hint,
            onPress: () => router.push('/setting/editEmail'),
          },
          { title: '地址', value: detail.address, hint, onPress: () => setEdit(address) },
        ]}
      />
      <SettingCard
        rows={[
          { title: '部门', value: [detail.orgList].flat().filter(Boolean).join('、') },
          { title: '职位', value: detail.postion },
        ]}
      />
      {edit && <EditDialog {...edit} onClose={() => setEdit(null)} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: space.m } });
