import { useIsFocused, useNavigation, useRoute } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { Avatar } from '@/components/Avatar/Avatar';
import { Pressable } from '@/components/Button/Pressable';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { ScanModal, type ScanModalHandle } from '@/components/ScanModal/ScanModal';
import { searchBox } from '@/components/Search/searchBox';
import { color, space, text } from '@/components/theme';
import { HomeScan, type HomeScanHandle } from '@/business/SampleGarment/HomeScan';
import { UserSetting } from '@/business/UserSetting/UserSetting';
import { globalStore } from '@/store/globalStore';
import { proofingScanStore } from '@/store/proofingScanStore';
import { userStore } from '@/store/userStore';
import { useHasBeen } from '@/utils/useHasBeen';
import { useLater } from '@/utils/useLater';

import { followScan } from './followScan';
import { ProgressModal, type ProgressModalHandle } from './ProgressModal';

/** Whether the whole bar opens the scanner, or its glyph alone. */
type Props = { isBarPressable?: boolean };

/**
 * The head of a main tab: the user's picture, which opens the drawer, and the way to scan a proofing
 * code with all that follows. The review pages come back with `?flag=openScan` to the scanned order.
 */
export function ScanHeader({ isBarPressable = false }: Props) {
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const hasDrawerBeenOpen = useHasBeen(isDrawerOpen);
  const scanner = useRef<ScanModalHandle>(null);
  const progress = useRef<ProgressModalHandle>(null);
  const garment = useRef<HomeScanHandle>(null);
  const { headImgUrl } = useStore(userStore, (state) => state.userInfo);

  const token = useStore(globalStore, (state) => state.token);
  useEffect(() => {
    if (token) userStore.getState().getLoginInfo().catch(console.error);
  }, [token]);

  // Each return from a review brings a new record of parameters. The tab keeps it, so `answered`
  // remembers it: the sheet must not open again whenever somebody comes back to the tab.
  const { params } = useRoute();
  const answered = useRef<object>(undefined);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !isFromReview(params) || params === answered.current) return;
    answered.current = params;
    // After a reload of the page there is no scanned order to come back to.
    if (proofingScanStore.getState().scanDetail) progress.current?.open();
  }, [isFocused, params]);

  const navigation = useNavigation();
  const later = useLater(true);
  const takeCode = (code: string) =>
    later(() => followScan(code, { isFocused: navigation.isFocused, progress, garment }), 300);
  return (
    <View style={styles.header}>
      <SmallPressable
        role="button"
        aria-label="个人中心"
        hitSlop={space.xs}
        onPress={() => setDrawerOpen(true)}
      >
        <Avatar url={headImgUrl} size={40} />
      </SmallPressable>
      <View style={styles.bar}>
        <Icon name="sousuo" size={20} color={color.secondary} />
        <Text numberOfLines={1} style={styles.hint}>
          请输入编号或名称
        </Text>
        <Pressable
          role="button"
          aria-label="扫码"
          onPress={() => scanner.current?.open()}
          style={[styles.scan, isBarPressable && styles.wholeBar]}
        >
          <Icon name="saoma" size={20} color={color.secondary} />
        </Pressable>
      </View>
      <ScanModal ref={scanner} onSuccessBack={takeCode} />
      <ProgressModal ref={progress} />
      <HomeScan ref={garment} />
      {hasDrawerBeenOpen && <UserSetting open={isDrawerOpen} close={() => setDrawerOpen(false)} />}
    </View>
  );
}

const isFromReview = (params: object | undefined) =>
  params !== undefined && 'flag' in params && params.flag === 'openScan';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 56,
    paddingHorizontal: space.m,
  },
  // The glyph at its end is wide enough for a finger.
  bar: { ...searchBox, paddingRight: 0 },
  hint: { ...text.muted, flex: 1 },
  scan: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: 48,
    height: 40,
    paddingRight: space.m,
  },
  wholeBar: { position: 'absolute', left: 0, width: '100%' },
});
