import { StyleSheet, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { color, panel, space } from '@/components/theme';
import type { PartnerProfile } from '@/services/oms/partnerProfile';

import { OrderCardHeader } from '../components/OrderCardHeader';
import { profileStates } from './status';

export function ProfileCard({ listItem: profile }: RowProps<PartnerProfile>) {
  return (
    <View style={styles.card}>
      <OrderCardHeader
        title={profile.partnerNameForShort || '-'}
        code={profile.code || '-'}
        selectable={false}
        extra={<StatusWrapper value={profile.statuz} options={profileStates} />}
      />
      <View style={styles.facts}>
        <Fact numberOfLines={1} label="客户全称: " value={profile.partnerName} />
        <Fact numberOfLines={1} label="客户类型: " value={profile.partnerClassification} />
        <Fact numberOfLines={1} label="客户等级: " value={profile.partnerGrade} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.s, marginBottom: space.m, padding: space.m },
  facts: { paddingTop: space.s, borderTopWidth: 1, borderTopColor: color.background },
});
