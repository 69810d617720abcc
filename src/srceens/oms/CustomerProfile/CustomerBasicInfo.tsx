import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CardLayout } from '@/components/InfoCard/CardLayout';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, panel, radius, space, text } from '@/components/theme';
import type { PartnerProfile } from '@/services/oms/partnerProfile';
import { asList } from '@/utils/asList';

import { OrderCardHeader } from '../components/OrderCardHeader';
import { profileStates } from './status';

const basicInfo: SystemInfoItem<PartnerProfile>[] = [
  { name: '客户全称:', key: 'partnerName' },
  { name: '客户编号:', key: 'code' },
  { name: '客户类型:', key: 'partnerClassification' },
  { name: '客户等级:', key: 'partnerGrade' },
  { name: '结算方式:', key: 'settlementMethod', renderValueStyle: { width: '100%' } },
  { name: '备注:', key: 'remark', renderValueStyle: { width: '100%' } },
];

const invoiceInfo: SystemInfoItem<PartnerProfile>[] = [
  { name: '公司名称:', key: 'companyName' },
  { name: '统一社会信用代码:', key: 'creditCode' },
  { name: '电话:', key: 'invoicePhone' },
  { name: '开户行:', key: 'invoiceBankName' },
  { name: '银行账号:', key: 'invoiceBankAccount' },
  {
    name: '地址:',
    renderValue: (profile) =>
      [
        profile.invoiceProvinceName,
        profile.invoiceCityName,
        profile.invoiceAreaName,
        profile.invoiceAddress,
      ].join(''),
  },
];

export function CustomerBasicInfo({ profile }: { profile: PartnerProfile }) {
  const contacts = asList(profile.partnerProfileContacts);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.head}>
        <OrderCardHeader
          title={profile.partnerNameForShort || '-'}
          code={profile.code || '-'}
          extra={<StatusWrapper value={profile.statuz} options={profileStates} />}
        />
      </View>
      <SystemInfo
        title="基本信息"
        isGrid
        infoList={basicInfo}
        infoData={profile}
        layoutCustomStyle={styles.card}
      />
      <SystemInfo
        title="开票信息"
        infoList={invoiceInfo}
        infoData={profile}
        layoutCustomStyle={styles.card}
        itemKeyCustomStyle={styles.label}
      />
      {contacts.length > 0 && (
        <CardLayout title="联系人" layoutCustomStyle={styles.card}>
          {contacts.map((contact, index) => (
            <View key={index} style={styles.contact}>
              <View style={styles.name}>
                <Text selectable style={styles.person}>
                  {contact.contactName}
                </Text>
                {Boolean(contact.contactPosition) && (
                  <Text style={styles.position}>{contact.contactPosition}</Text>
                )}
              </View>
              <Text selectable style={text.small}>
                {contact.contactPhone}
              </Text>
              <Text selectable style={text.note}>
                {[
                  contact.contactProvinceName,
                  contact.contactCityName,
                  contact.contactAreaName,
                  contact.contactAddress,
                ].join('')}
              </Text>
            </View>
          ))}
        </CardLayout>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m, paddingTop: 0 },
  head: { ...panel, padding: space.m },
  card: { marginTop: 0, marginHorizontal: 0 },
  label: { flexBasis: 110 },
  contact: { paddingHorizontal: space.m, paddingBottom: space.m },
  name: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  person: { ...text.body, flexShrink: 1, fontWeight: '500' },
  position: {
    ...text.small,
    flexShrink: 0,
    maxWidth: '70%',
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderColor: color.faint,
    borderRadius: radius.s,
    backgroundColor: color.background,
  },
});
