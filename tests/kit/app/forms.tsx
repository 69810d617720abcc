import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { LeaveMessage } from '@/components/LeaveMessage/LeaveMessage';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, fontSize, space } from '@/components/theme';

const kinds = [
  { label: '首件检验', value: 1 },
  { label: '中期检验', value: 2 },
  { label: '尾期检验', value: 3 },
];

const regions = [
  {
    label: '浙江省',
    value: '33',
    children: [
      {
        label: '杭州市',
        value: '3301',
        children: [
          { label: '上城区', value: '330102' },
          { label: '萧山区', value: '330109' },
        ],
      },
      { label: '宁波市', value: '3302', children: [{ label: '海曙区', value: '330203' }] },
    ],
  },
  {
    label: '上海市',
    value: '31',
    children: [
      { label: '黄浦区', value: '310101' },
      { label: '松江区', value: '310117' },
    ],
  },
];

/** Agencies that could not be loaded. */
const lost = { data: undefined, isLoading: false, failure: '连接错误', reload: async () => {} };

const basicRows: FormItemProps[] = [
  {
    name: 'code',
    title: '质检单号',
    componentType: 'input',
    placeholder: '由系统生成',
    disabled: true,
  },
  { name: 'kind', title: '检验类型', componentType: 'select', options: kinds, required: true },
  { name: 'day', title: '质检日期', componentType: 'picker', required: true },
  { name: 'arrival', title: '到厂时间', componentType: 'picker', showTime: true },
  { name: 'region', title: '工厂地区', componentType: 'cascader', options: regions },
  { name: 'inspector', title: '质检员', componentType: 'input' },
  { name: 'address', title: '工厂地址', componentType: 'input', disabled: true },
  {
    name: 'secret',
    title: 'AppSecret',
    componentType: 'input',
    inputComponents: { inputMode: 'secret' },
  },
  { name: 'agency', title: '质检机构', componentType: 'select', load: lost },
];

const costRows: FormItemProps[] = [
  {
    name: 'price',
    title: '单价 (元)',
    componentType: 'number',
    numberComponents: { mode: 'decimal', max: 5000 },
  },
  { name: 'quantity', title: '返工数量', componentType: 'arrowsNumber' },
];

const resultRows: FormItemProps[] = [
  {
    name: 'isPassed',
    title: '检验结果',
    componentType: 'switch',
    switchComponents: {
      rightLabel: [
        { label: '合格', value: true },
        { label: '不合格', value: false },
      ],
    },
  },
  { name: 'isSent', title: '已通知客户', componentType: 'switch', disabled: true },
  { name: 'remark', title: '备注', componentType: 'textArea' },
];

const defaultValues = {
  kind: { label: '中期检验', value: 2 },
  day: '2024-02-29',
  arrival: '',
  region: [],
  inspector: '陈晓雯',
  address:
    '浙江省杭州市萧山区宁围街道市心北路与建设一路交叉口东南侧华锦制衣产业园三号楼五层东侧质检中心',
  secret: 'a1b2c3d4',
  agency: '7',
  price: '',
  quantity: 3,
  isPassed: true,
  isSent: true,
  remark: '',
};

export default function Forms() {
  const form = useForm({ defaultValues });
  const [isAgreed, setAgreed] = useState(true);
  return (
    <Layout bgType="default" leftExtra={<BackIcon />} centerExtra="成品质检单">
      <FormProvider {...form}>
        <View style={styles.page}>
          <Card title="基本信息">
            <Rows rows={basicRows} />
          </Card>
          <Card title="返工费用" headerRight={<Total />}>
            <Rows rows={costRows} />
          </Card>
          <Card title="质检结论">
            <Rows rows={resultRows} />
          </Card>
          <Card title="登录">
            <View style={styles.inputs}>
              <NewTextInput
                left={<NewTextInput.LeftIcon name="yonghu" />}
                placeholder="请输入账号"
                containerStyle={styles.input}
              />
              <NewTextInput
                left={<NewTextInput.LeftIcon name="mima" />}
                placeholder="请输入密码"
                secureTextEntry
                containerStyle={styles.input}
              />
              <View style={styles.agreement}>
                <Checkbox value={isAgreed} onChange={setAgreed} aria-label="同意协议" />
                <Text style={styles.text}>我已阅读并同意 服务协议、隐私详情</Text>
              </View>
            </View>
          </Card>
        </View>
        <LeaveMessage />
      </FormProvider>
    </Layout>
  );
}

function Rows({ rows }: { rows: FormItemProps[] }) {
  return rows.map((row, index) => (
    <FormItem key={row.name} {...row} showBorder={index < rows.length - 1} />
  ));
}

function Total() {
  const [price, quantity] = useWatch({ name: ['price', 'quantity'] });
  return <Text style={styles.text}>合计 ¥{(Number(price) * Number(quantity)).toFixed(2)}</Text>;
}

const styles = StyleSheet.create({
  page: { padding: space.m, paddingBottom: 0 },
  inputs: { gap: space.m, paddingBottom: space.l },
  input: { borderWidth: 1, borderColor: color.border },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { fontSize: fontSize.small, color: color.secondary },
});
