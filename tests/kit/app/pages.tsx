import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Collapse } from '@/components/Card/Collapse';
import { FormItem } from '@/components/Form/FormItem';
import { FullPage } from '@/components/Layout/FullPage';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { PageLayer } from '@/components/Layout/PageLayer';
import { TabbedPage } from '@/components/Layout/TabbedPage';
import { TabScroll } from '@/components/stickTabsDetailPage/TabScroll';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space, text } from '@/components/theme';

const orders = [
  { title: 'PO270105003 羊毛双面呢大衣', content: '驼色 120 件，藏青 80 件，1 月 22 日前交付。' },
  { title: 'PO270104011 灯芯绒半身裙', content: '咖色 200 件，已交付 60 件。' },
  { title: 'PO261230007 绗缝马甲', content: '黑色 90 件，等待辅料。' },
];

const colors = ['驼色', '藏青', '燕麦'].map((name) => ({
  key: name,
  title: name,
  component: <Quantities color={name} />,
}));

const tabs = [
  { key: 'orders', title: '订单', render: () => <Orders /> },
  { key: 'colors', title: '颜色', render: () => <Colors /> },
  { key: 'broken', title: '异常数据', render: () => <Broken /> },
  { key: 'report', title: '汇报', render: () => <Report /> },
];

/** "?openTab=1" opens the second tab. */
export default function Pages() {
  const { openTab } = useLocalSearchParams<{ openTab?: string }>();
  return (
    <TabbedPage
      title="订单详情"
      tabs={tabs}
      openTab={openTab}
      rightExtra={(tab) => tab === 'report' && <Text style={text.link}>日志</Text>}
    />
  );
}

function Orders() {
  return (
    <ScrollView>
      <Collapse sections={orders} />
      <View style={styles.cards}>
        <Card title="备注" initialCollapsed>
          <Text style={styles.remark}>按封样裁剪，袖口保留手工明线。</Text>
        </Card>
      </View>
    </ScrollView>
  );
}

function Colors() {
  return <TabScroll data={colors} footer={<Text style={styles.total}>合计 1,080 件</Text>} />;
}

function Quantities({ color: name }: { color: string }) {
  return (
    <View style={styles.quantities}>
      <Text style={text.strong}>{name}</Text>
      {['S', 'M', 'L', 'XL', 'XXL', 'XXXL'].map((size, index) => (
        <View key={size} style={styles.quantity}>
          <Text style={text.body}>{size}</Text>
          <Text style={text.muted}>{85 - index * 10} 件</Text>
        </View>
      ))}
    </View>
  );
}

const odd = { sizes: null } as unknown as { sizes: string[] };

/** As if the platform had sent something that nobody expected. */
function Broken() {
  return <Text style={styles.remark}>{odd.sizes.join('、')}</Text>;
}

function Report() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ScrollView contentContainerStyle={styles.cards}>
        <Card title="裁剪">
          <Text style={styles.remark}>已完成 120 件，1 月 3 日。</Text>
        </Card>
      </ScrollView>
      <PageFooter>
        <FooterButton type="default" onPress={() => Toast('日志')}>
          查看日志
        </FooterButton>
        <FooterButton onPress={() => setOpen(true)}>汇报进度</FooterButton>
      </PageFooter>
      <PageLayer label="汇报进度" visible={isOpen} onClose={setOpen} slides>
        {(close) => <ReportForm close={close} />}
      </PageLayer>
    </>
  );
}

function ReportForm({ close }: { close: () => void }) {
  const form = useForm({ defaultValues: { count: '' } });
  const save = form.handleSubmit(({ count }) => {
    Toast.success(`已汇报 ${count} 件`);
    close();
  });
  return (
    <FullPage title="汇报进度" onBack={close} isClose action="保存" icon="chucun" onAction={save}>
      <FormProvider {...form}>
        <Card title="车缝">
          <FormItem name="count" title="完成数量" componentType="number" />
        </Card>
      </FormProvider>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: space.m },
  remark: { ...text.body, paddingBottom: space.m },
  quantities: { ...panel, marginHorizontal: space.m, marginBottom: space.s, padding: space.m },
  quantity: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  total: { ...text.strong, padding: space.l, textAlign: 'center' },
});
