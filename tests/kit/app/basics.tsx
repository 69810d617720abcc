import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Card, Icon, Tags, Toast } from '@/components';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { TitleBox } from '@/components/Card/TitleBox';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { color, fontSize, space } from '@/components/theme';
import { Loading } from '@/components/Toast/Loading';

const loans: StatusOption[] = [
  { value: 1, label: '待归还', status: 'warning', icon: 'tixing' },
  { value: 2, label: '已转借', status: 'lightPrimary', icon: 'dui' },
  { value: 3, label: '已归还', status: 'success', icon: 'dui' },
  { value: 4, label: '已作废', status: 'danger', icon: 'a-shidia0shanchu' },
  { value: 5, label: '审核中', status: 'primary', icon: 'deng' },
];

const labels = [
  { id: 1, name: '加急', rgb: 'red' },
  { id: 2, name: '首单', rgb: 'gold' },
  { id: 3, name: '已对账', rgb: 'green' },
  { id: 4, name: '秋季', rgb: 'blue' },
  { id: 5, name: '常规', rgb: 'D7DBEC' },
  { id: 6, name: '返单', rgb: '#FF9900' },
];

const toasts = [
  { name: '文字', show: () => Toast('结束时间必须大于开始时间') },
  { name: '成功', show: () => Toast.success('保存成功') },
  { name: '警告', show: () => Toast.warn('请选择员工') },
  { name: '失败', show: () => Toast.fail('操作失败') },
  { name: '加载', show: () => Toast.loading({ message: '加载中', duration: 5000 }) },
];

export default function Basics() {
  const [saved, setSaved] = useState(0);
  return (
    <Layout
      transparentBack
      bgType="default"
      leftExtra={<BackIcon />}
      centerExtra="春季女装 SP26-018"
      rightExtra={<Icon name="sousuo" size={20} color={color.secondary} />}
      footerExtra={
        <View style={styles.footer}>
          <ButtonWrapper type="default" style={styles.wide} btnStyle={styles.high}>
            取消
          </ButtonWrapper>
          <ButtonWrapper
            icon="chucun"
            style={styles.wide}
            btnStyle={styles.high}
            onPress={() => setSaved(saved + 1)}
          >
            {saved ? `已保存 ${saved} 次` : '保存'}
          </ButtonWrapper>
        </View>
      }
    >
      <View style={styles.page}>
        <Card
          title="样衣借还"
          headerRight={<StatusWrapper value={1} options={loans} />}
          showRightIcon
          hasBorder
        >
          <View style={styles.row}>
            {[...loans.map(({ value }) => value), 0].map((value, index) => (
              <StatusWrapper key={index} value={value} options={loans} />
            ))}
          </View>
        </Card>
        <Card title="标签" headerRight="共 6 个">
          <View style={styles.body}>
            <Tags labels={labels} />
          </View>
        </Card>
        <Card title="按钮">
          <View style={styles.row}>
            <ButtonWrapper>下一步</ButtonWrapper>
            <ButtonWrapper type="default" icon="a-tongyonga0xinzeng">
              质检项目
            </ButtonWrapper>
            <ButtonWrapper type="disabled">上一步</ButtonWrapper>
          </View>
        </Card>
        <Card title="提示">
          <View style={styles.row}>
            {toasts.map(({ name, show }) => (
              <ButtonWrapper key={name} type="default" onPress={show}>
                {name}
              </ButtonWrapper>
            ))}
          </View>
        </Card>
        <Card title="加载">
          <View style={styles.row}>
            <Loading color={color.primary}>正在同步</Loading>
            <Loading type="spinner" color={color.secondary}>
              请稍候
            </Loading>
            <Loading vertical size={20} textSize={fontSize.small}>
              上传中
            </Loading>
          </View>
        </Card>
        <Card title="备注" initialCollapsed>
          <Text style={styles.body}>袖口加宽 0.5 cm，领标改用织唛。</Text>
        </Card>
        <Card title="附件" isEmpty />
        <View style={styles.plain}>
          <TitleBox title="留言 (3)" moreText="更多" onPress={() => Toast('更多留言')} />
        </View>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.m },
  body: { paddingBottom: space.m, fontSize: fontSize.body, color: color.text },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.m,
    paddingBottom: space.m,
  },
  plain: { paddingHorizontal: space.m },
  footer: {
    flexDirection: 'row',
    gap: space.m,
    padding: space.m,
    backgroundColor: color.white,
  },
  wide: { flex: 1 },
  high: { height: 40 },
});
