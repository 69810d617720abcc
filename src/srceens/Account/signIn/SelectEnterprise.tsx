import { useState, type Ref } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { useStore } from 'zustand';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { Toast } from '@/components/Toast/Toast';
import { color, radius, space, text } from '@/components/theme';
import { postConnectMLoginCode, type LoginTenant } from '@/services/am/connect';
import { useSubmit } from '@/utils/useSubmit';

import { authFormStore } from '../parts/authFormStore';
import { clientCredentials } from '../parts/clientCredentials';
import { StepOverlay } from '../parts/StepPage';
import { useStep, type StepHandle } from '../parts/useStep';
import { useEnter } from './useEnter';

/** The step in which somebody who works for several enterprises chooses the one to enter. */
export function SelectEnterprise({ ref }: { ref: Ref<StepHandle> }) {
  const { isShown, hide } = useStep(ref);
  const tenants = useStore(authFormStore, (forms) => forms.tenants);
  const [chosen, setChosen] = useState<LoginTenant | null>(null);
  const enter = useEnter();
  const selectCompany = useSubmit(async (tenant: LoginTenant) => {
    setChosen(tenant);
    const { accountId, code } = authFormStore.getState().tenantInfo;
    const call = postConnectMLoginCode({
      Code: code,
      AccountId: accountId,
      UserId: tenant.userId,
      TenantId: tenant.tenantId,
      SystemId: tenant.systemId,
      ...clientCredentials,
    });
    const reply = await call.finally(() => setChosen(null));
    if (reply.access_token) await enter(reply.access_token);
    else if (reply.code !== 204) Toast.fail('登录失败，请重新登录');
  });

  if (!isShown) return null;
  return (
    <StepOverlay
      title="请选择企业"
      note="已在以下企业或组织绑定了账号，你可以进入以下任一企业或组织"
      onBack={hide}
    >
      {tenants.map((tenant, index) => (
        <Pressable
          key={tenant.userId || index}
          role="button"
          onPress={() => selectCompany(tenant)}
          style={({ pressed }) => [styles.card, (pressed || tenant === chosen) && styles.pressed]}
        >
          <Image source={require('../../../../assets/login/icon_company.png')} />
          <Text style={styles.name}>{tenant.tenanName}</Text>
          <Icon name="a-jiantoua1youjiantou" size={16} color={color.secondary} />
        </Pressable>
      ))}
    </StepOverlay>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginBottom: space.m,
    padding: space.l,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  pressed: { backgroundColor: color.border },
  name: { ...text.title, flex: 1 },
});
