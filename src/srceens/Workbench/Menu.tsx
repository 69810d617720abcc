import { router } from 'expo-router';
import { StyleSheet, Text } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Loaded } from '@/components/Empty/Loaded';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import { postUserHomePageModuleSave } from '@/services/permissioncenter/userHomePageModule';
import { menuStore } from '@/store/menuStore';
import { useMenus } from '@/store/useMenus';
import { goBack } from '@/utils/goBack';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { SortMenu } from './SortMenu';

/** Where the user chooses the apps of the workbench's strip and their order. */
export function Menu() {
  const systems = useMenus('menuList');
  const apps = useMenus('iconList');
  // Saved before both are there, an empty choice would take the place of the user's own.
  const missing = [systems, apps].find(({ data }) => !data);
  const saveModule = useFinalSubmit(async () => {
    const { editMenuList, getProductModuleRoleModules } = menuStore.getState();
    await postUserHomePageModuleSave({
      userHomePageModules: editMenuList.map(({ id }, index) => ({ moduleId: id, index })),
    });
    Toast.success('保存成功');
    getProductModuleRoleModules().catch(console.error);
    return goBack;
  });
  return (
    <Layout
      leftExtra={
        <Text role="button" onPress={() => router.dismissTo('/apply')} style={styles.cancel}>
          取消
        </Text>
      }
      leftStyle={styles.side}
      centerExtra="设置快捷应用"
      rightExtra={
        <ButtonWrapper
          type={missing ? 'disabled' : 'primary'}
          onPress={missing ? undefined : saveModule}
        >
          确认
        </ButtonWrapper>
      }
      rightStyle={styles.side}
      scroll={false}
    >
      {missing ? <Loaded<unknown> load={missing}>{() => null}</Loaded> : <SortMenu />}
    </Layout>
  );
}

const styles = StyleSheet.create({
  side: { width: 64 },
  cancel: { ...text.muted, lineHeight: 44, paddingRight: 20 },
});
