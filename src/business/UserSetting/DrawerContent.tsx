import { router, type Href } from 'expo-router';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';

import { OwnAvatar } from '@/components/Avatar/OwnAvatar';
import { useChangeAvatar } from '@/components/Avatar/useChangeAvatar';
import { Pressable } from '@/components/Button/Pressable';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, radius, space, text } from '@/components/theme';
import { organizationOf, userStore } from '@/store/userStore';

type Props = { close: () => void; onSwitch: () => void };

export function DrawerContent({ close, onSwitch }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const user = useStore(userStore, (state) => state.userInfo);
  const organization = useStore(userStore, organizationOf);
  const avatar = useChangeAvatar();

  const leaveTo = (route: Href) => () => {
    close();
    router.push(route);
  };
  const switchOrganization = () => {
    close();
    onSwitch();
  };
  return (
    <ScrollView contentContainerStyle={{ paddingTop: top + space.xl, paddingBottom: bottom }}>
      <View style={styles.head}>
        <Pressable role="button" aria-label="更换头像" onPress={avatar.change}>
          <OwnAvatar {...avatar} size={56} />
        </Pressable>
        <Pressable role="button" onPress={leaveTo('/setting')} style={styles.person}>
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.name}>
              {user.nickName || user.userName || '-'}
            </Text>
            <View style={styles.tenant}>
              <Text numberOfLines={1} style={styles.tenantName}>
                {user.teantName}
              </Text>
              <Image source={require('../../../assets/home/tenant.png')} style={styles.badge} />
            </View>
          </View>
          <Icon name="youlayou" size={14} color={color.secondary} />
        </Pressable>
      </View>
      <View style={styles.status}>
        <Text style={text.note}>正在工作中....</Text>
        <Icon name="bianji" size={12} color={color.secondary} />
      </View>
      <Row glyph="biaoqian" title={organization} hasArrow onPress={switchOrganization} />
      <Row glyph="yonghu" title="个人信息" onPress={leaveTo('/setting')} />
      <Row glyph="kefu" title="帮助与客服" />
      <Row glyph="jingying" title="登录设备" />
      <Row glyph="a-tongyongaFchilun" title="设置" onPress={leaveTo('/basicSetting')} />
    </ScrollView>
  );
}

type RowProps = {
  glyph: IconName;
  title?: string | null;
  hasArrow?: boolean;
  onPress?: () => void;
};

function Row({ glyph, title, hasArrow = false, onPress }: RowProps) {
  return (
    <SmallPressable
      role={onPress && 'button'}
      disabled={!onPress}
      hitSlop={2}
      onPress={onPress}
      style={styles.row}
    >
      <Icon name={glyph} size={20} color={color.secondary} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {hasArrow && <Icon name="youlayou" size={14} color={color.secondary} />}
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginHorizontal: space.l },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  names: { flex: 1, marginHorizontal: space.m },
  name: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: color.text },
  tenant: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  tenantName: { ...text.note, flexShrink: 1 },
  badge: { width: 12, height: 12 },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    marginHorizontal: space.l,
    marginVertical: space.l,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: 40,
    marginBottom: space.xs,
    paddingHorizontal: space.l,
  },
  title: { ...text.body, flex: 1 },
});
