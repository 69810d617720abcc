import { Image, StyleSheet, Text, View } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, fontSize, panel, space, text } from '@/components/theme';
import { settings } from '@/utils/settings';

import { GuideButton } from './GuideButton';

const benefits = [
  {
    picture: require('../../../../assets/oms/guide/icon-3.png'),
    words: '多品牌方统一在线协同，实现订单任务统一管理，降本增效',
  },
  {
    picture: require('../../../../assets/oms/guide/icon-1.png'),
    words: '手机端在线查看订单任务，实现快速在线接单',
  },
  {
    picture: require('../../../../assets/oms/guide/icon-4.png'),
    words: '手机端及时汇报生产进度及异常，避免信息不同步',
  },
  {
    picture: require('../../../../assets/oms/guide/icon-2.png'),
    words: '首发货进度实时在线查询，避免物流信息跟进不及时',
  },
];

/** A brand invites a supplier to work with it on the platform. */
export function InvitePage() {
  return (
    <Layout bgType="default" leftExtra={<BackIcon />} centerExtra="品牌邀请协同">
      <View style={styles.page}>
        <View>
          <Text style={styles.brand}>{settings.invitingBrand}</Text>
          <Text style={styles.invitation}>诚挚邀请您加入企业在线协同</Text>
        </View>
        <View style={styles.card}>
          <Text role="heading" style={text.title}>
            在线协同带来哪些好处？
          </Text>
          {benefits.map(({ picture, words }) => (
            <View key={words} style={styles.benefit}>
              <Image source={picture} style={styles.picture} />
              <Text style={styles.words}>{words}</Text>
            </View>
          ))}
        </View>
        <GuideButton>接受邀请</GuideButton>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.xl, padding: space.l },
  brand: { fontSize: 28, lineHeight: 40, color: color.text, textAlign: 'center' },
  invitation: {
    fontSize: fontSize.large,
    lineHeight: 34,
    color: color.text,
    textAlign: 'center',
  },
  card: { ...panel, gap: space.l, padding: space.l },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 48, height: 48 },
  words: { ...text.body, flex: 1 },
});
