import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { UserSetting } from '@/business/UserSetting/UserSetting';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon, WebIcon } from '@/components/Icon/Icon';
import type { WebIconName } from '@/components/Icon/glyphs';
import { Layout } from '@/components/Layout/Layout';
import { color, panel, radius, space, text } from '@/components/theme';
import { PictureView } from '@/device/picture';
import { globalStore } from '@/store/globalStore';
import { userStore } from '@/store/userStore';

const figures = [
  { label: '待交付(件)', value: '12,680' },
  { label: '已接单(件)', value: '36,200' },
  { label: '待接单(件)', value: '4,150' },
];

const entries: [title: string, glyph: WebIconName, tint: string][] = [
  ['接单中心', 'jiedan', color.warning],
  ['财务对账', 'jiedan', color.warning],
  ['订单跟进', 'dingdangenjin', color.success],
  ['预约送货', 'songhuo', color.info],
  ['采购退货', 'tuihuo', color.success],
  ['账号管理', 'zhanghaoguanli', color.success],
  ['账务对账', 'duizhang', color.info],
  ['合同管理', 'hetongguanli', color.warning],
  ['款式推荐', 'kuanshi', color.info],
  ['询价清单', 'xunjiadan', color.info],
  ['打版清单', 'xunjiadan', color.success],
];

/** Shows what the portal will be. Its figures are examples, and its entries lead nowhere yet. */
export function OmsHomePage() {
  const [isSettingOpen, setSettingOpen] = useState(false);
  const token = useStore(globalStore, (state) => state.token);
  useEffect(() => {
    if (token) userStore.getState().getLoginInfo().catch(console.error);
  }, [token]);
  return (
    <Layout
      leftExtra={
        <SmallPressable role="button" aria-label="个人中心" onPress={() => setSettingOpen(true)}>
          <WebIcon name="quanbuxiaoxi" size={21} color={color.secondary} />
          <View style={styles.mark} />
        </SmallPressable>
      }
      centerExtra="首页"
      rightExtra={
        <SmallPressable
          role="button"
          aria-label="日历"
          onPress={() => router.push('/oms/calendar')}
        >
          <Icon name="a-tongyongaGrili" size={21} color={color.secondary} />
        </SmallPressable>
      }
    >
      <View style={styles.page}>
        <ImageBackground
          source={require('../../../../assets/oms/home-header-bg.png')}
          style={styles.banner}
        >
          <Text style={styles.label}>待结算(元)</Text>
          <Text style={styles.amount}>1,286,400.00</Text>
          <View style={styles.figures}>
            {figures.map(({ label, value }) => (
              <View key={label} style={styles.figure}>
                <Text style={styles.label}>{label}</Text>
                <Text style={styles.value}>{value}</Text>
              </View>
            ))}
          </View>
        </ImageBackground>
        <PictureView
          source={require('../../../../assets/oms/home-ad.png')}
          style={styles.picture}
        />
        <View style={styles.entries}>
          {entries.map(([title, glyph, tint]) => (
            <View key={title} style={styles.entry}>
              <WebIcon name={glyph} size={32} color={tint} />
              <Text style={text.note}>{title}</Text>
            </View>
          ))}
          <View style={styles.entry}>
            <View style={styles.dots}>
              {[0, 1, 2].map((dot) => (
                <View key={dot} style={styles.dot} />
              ))}
            </View>
            <Text style={text.note}>敬请期待</Text>
          </View>
        </View>
      </View>
      <UserSetting open={isSettingOpen} close={() => setSettingOpen(false)} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 8,
    height: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.white,
    backgroundColor: '#FA4F53',
  },
  page: { gap: space.m, padding: space.m },
  banner: {
    justifyContent: 'space-between',
    aspectRatio: 1098 / 504,
    padding: space.l,
    borderRadius: radius.l,
    overflow: 'hidden',
  },
  label: { ...text.small, color: color.white },
  amount: { fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: color.white },
  figures: { flexDirection: 'row' },
  figure: { flex: 1 },
  value: { ...text.title, color: color.white },
  picture: { width: '100%', aspectRatio: 1098 / 288, borderRadius: radius.m },
  entries: { ...panel, flexDirection: 'row', flexWrap: 'wrap', rowGap: space.l, padding: space.m },
  entry: { alignItems: 'center', gap: space.xs, width: '25%' },
  dots: { flexDirection: 'row', alignItems: 'center', gap: space.xs, height: 32 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: color.secondary },
});
