import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BaseImage } from '@/components/Image/BaseImage';
import { SwiperModal, type SwiperModalHandle } from '@/components/Image/SwiperModal';
import { CardLayout } from '@/components/InfoCard/CardLayout';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { space, text } from '@/components/theme';
import { phoneTime } from '@/utils/phoneTime';

import type { SectionProps } from './types';

const facts: SystemInfoItem<SectionProps['detail']>[] = [
  { name: '社会信用代码:', key: 'creditCode' },
  { name: '法定代表人:', key: 'legalPerson' },
  { name: '注册资本:', renderValue: ({ registerCapital }) => registerCapital || '-' },
  { name: '成立日期:', renderValue: ({ registerDate }) => phoneTime(registerDate) || '-' },
  {
    name: '营业期限:',
    renderValue: ({ businessDateStart, businessDateEnd }) =>
      `${phoneTime(businessDateStart)} - ${phoneTime(businessDateEnd)}`,
  },
  {
    name: '注册地址:',
    renderValue: (detail) =>
      [
        detail.registerProvinceName,
        detail.registerCityName,
        detail.registerAreaName,
        detail.registerAddressDetail,
      ].join(''),
  },
];

/** Who the supplier is before the law, with its papers. */
export function Qualification({ detail }: SectionProps) {
  const gallery = useRef<SwiperModalHandle>(null);
  const licences = Object.values(detail.businessLicenseDic ?? {});
  const cards = Object.values(detail.legalPersonIDCardDic ?? {});
  const open = (index: number) => gallery.current?.open(index);
  return (
    <CardLayout title="资质信息">
      <SystemInfo noCard isGrid infoList={facts} infoData={detail} />
      <View style={styles.papers}>
        <Text style={text.note}>营业执照</Text>
        <View style={styles.column}>
          <Papers label="营业执照" urls={licences} onPress={open} />
        </View>
        <Text style={text.note}>法定代表人身份证</Text>
        <View style={styles.row}>
          <Papers label="身份证" urls={cards} onPress={(index) => open(licences.length + index)} />
        </View>
      </View>
      <SwiperModal ref={gallery} data={[...licences, ...cards].map((url, id) => ({ url, id }))} />
    </CardLayout>
  );
}

type PapersProps = { label: string; urls: string[]; onPress: (index: number) => void };

function Papers({ label, urls, onPress }: PapersProps) {
  if (urls.length === 0) return <Text style={text.note}>-</Text>;
  return urls.map((url, index) => (
    <Pressable
      key={index}
      role="button"
      aria-label={`查看${label}${index + 1}`}
      onPress={() => onPress(index)}
    >
      <BaseImage source={url} style={styles.picture} />
    </Pressable>
  ));
}

const styles = StyleSheet.create({
  papers: { gap: space.s, paddingHorizontal: space.m, paddingBottom: space.m },
  column: { alignItems: 'flex-start', gap: space.s },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  picture: { width: 64, height: 64 },
});
