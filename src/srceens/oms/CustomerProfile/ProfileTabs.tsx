import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { TabbedPage, type PageTab } from '@/components/Layout/TabbedPage';
import { Toast } from '@/components/Toast/Toast';
import { text } from '@/components/theme';
import {
  postPartnerProfile,
  postPartnerProfileModify,
  type PartnerProfile,
} from '@/services/oms/partnerProfile';
import { postTenantSaveObjectAuthorizationConfiguration } from '@/services/openapi/tenant';
import { configStore } from '@/store/configStore';
import { asList } from '@/utils/asList';
import { goBack } from '@/utils/goBack';
import { dataOf } from '@/utils/request';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { BasicInfoEdit } from './BasicInfoEdit';
import { Collaborative } from './Collaborative';
import { CustomerBasicInfo } from './CustomerBasicInfo';
import { customerSystem } from './loadProfile';
import { Order } from './Order';
import { useFormerAuthorization } from './useFormerAuthorization';

const required = [
  ['code', '请输入客户编码'],
  ['partnerNameForShort', '请输入客户简称'],
  ['partnerName', '请输入客户名称'],
] as const;

type Props = {
  /** Null for a new profile. */
  stored: PartnerProfile | null;
  /** Whether the profile is only shown until "编辑" is tapped. */
  isRead: boolean;
  openTab: string | undefined;
};

export function ProfileTabs({ stored, isRead, openTab }: Props) {
  const [isEditing, setEditing] = useState(!isRead);
  // While the profile is only read, each new reply replaces it. From "编辑" on none does, since it would
  // overwrite what was typed.
  const [before, setBefore] = useState(stored);
  if (!isEditing && stored !== before) setBefore(stored);
  const form = useForm<PartnerProfile>({
    values: before
      ? { ...before, partnerProfileContacts: asList(before.partnerProfileContacts) }
      : undefined,
  });
  // If a new profile is saved but its authorization fails, the next save must not add the profile again.
  const [id, setId] = useState(before?.id ?? null);

  const recallAuthorization = useFormerAuthorization(form, before);
  const save = useFinalSubmit(async () => {
    await recallAuthorization();
    const filled = { partnerType: 1, ...form.getValues() };
    const missing = required.filter(([name]) => !filled[name]);
    for (const [, message] of missing) Toast.warn(message);
    if (missing.length > 0) return;

    const savedId = await saveProfile(filled, id);
    setId(savedId);
    if (filled.associationStatuz && savedId) await saveAuthorization(filled, savedId);
    if (filled.associationStatuz && !savedId) Toast.warn('客户档案已保存，协同授权未保存');
    else Toast.success('保存成功');
    return goBack;
  });

  const tabs: PageTab[] = [
    {
      key: 'BasicInfo',
      title: '基本信息',
      render: () =>
        isEditing || !before ? <BasicInfoEdit /> : <CustomerBasicInfo profile={before} />,
    },
    {
      key: 'Collaborative',
      title: '协同信息',
      render: () => <Collaborative isEditing={isEditing} />,
    },
    { key: 'Order', title: '接单配置', render: () => <Order isEditing={isEditing} /> },
  ];
  return (
    <FormProvider {...form}>
      <TabbedPage
        title="客户档案"
        tabs={tabs}
        openTab={openTab}
        isSaving={save.isRunning}
        rightStyle={{ width: 80 }}
        rightExtra={
          isEditing ? (
            <ButtonWrapper icon="chucun" onPress={save}>
              保存
            </ButtonWrapper>
          ) : (
            <SmallPressable role="button" onPress={() => setEditing(true)}>
              <Text style={text.body}>编辑</Text>
            </SmallPressable>
          )
        }
      />
    </FormProvider>
  );
}

/** Returns the profile's id, if the platform says which a new one has. */
async function saveProfile(profile: PartnerProfile, id: string | null) {
  if (!id) return dataOf(await postPartnerProfile(profile));
  await postPartnerProfileModify({ ...profile, id });
  return id;
}

function saveAuthorization(profile: PartnerProfile, objectId: string) {
  const productKey = profile.productKey || customerSystem;
  return postTenantSaveObjectAuthorizationConfiguration({
    objectId,
    id: profile.synergyId,
    appInfoId: profile.appInfoId,
    secret: profile.secret,
    objectType: 1,
    productKey,
    systemid: configStore.getState().getHeaderSystemId(productKey),
  });
}
