import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { Layout } from '@/components/Layout/Layout';
import { ScanHeader } from '@/business/ProofingScan/ScanHeader';
import { radius, space } from '@/components/theme';
import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';

import { ApplyModuleTabs } from './ApplyModuleTabs';
import { IconList } from './IconList';

/** The workbench: the way to every feature. */
export function ApplyPage() {
  const token = useStore(globalStore, (state) => state.token);
  useEffect(() => {
    if (token) menuStore.getState().getProductModuleRoleModules().catch(console.error);
  }, [token]);
  return (
    <Layout hideHeader transparentBack scroll={false}>
      <ScanHeader isBarPressable />
      <Image source={require('../../../assets/apply.png')} style={styles.banner} />
      <IconList />
      <View style={styles.catalogue}>
        <ApplyModuleTabs />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: 'auto',
    height: 120,
    marginHorizontal: space.m,
    marginBottom: 20,
    borderRadius: radius.l,
  },
  // However many apps stand above it.
  catalogue: { flex: 1, minHeight: 240 },
});
