import { useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FormItem } from '@/components/Form/FormItem';
import { panel, space } from '@/components/theme';
import type { PartnerProfile } from '@/services/oms/partnerProfile';

import { customerSystem } from './loadProfile';
import { SwitchCard } from './SwitchCard';

const whenOff =
  '开启后，将实现与客户在线进行数据交互，则无需再通过微信、电话等方式进行线下沟通以及使用excel表格或纸质单等形式记录数据，系统将实现全流程数据线上化，高效便捷且数据不会丟失错乱。';
const systems = [{ label: customerSystem, value: customerSystem }];

/** Whether data is exchanged with the customer's own system, and how that signs in. */
export function Collaborative({ isEditing }: { isEditing: boolean }) {
  const isOn = useWatch<PartnerProfile>({ name: 'associationStatuz' }) === true;
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <SwitchCard
        name="associationStatuz"
        title="是否开启在线协同"
        isEditing={isEditing}
        note={!isOn && whenOff}
      />
      {isOn && (
        <View style={styles.card}>
          <FormItem
            name="appInfoId"
            title="AppID"
            componentType="input"
            placeholder="请输入AppID"
            disabled={!isEditing}
            required
            showBorder
          />
          <FormItem
            name="secret"
            title="AppSecret"
            componentType="input"
            inputComponents={{ inputMode: 'secret' }}
            placeholder="请输入AppSecret"
            disabled={!isEditing}
            required
            showBorder
          />
          <FormItem
            name="productKey"
            title="客户系统"
            componentType="select"
            options={systems}
            placeholder="请输入客户系统"
            disabled={!isEditing}
          />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginHorizontal: space.m, paddingHorizontal: space.m },
});
