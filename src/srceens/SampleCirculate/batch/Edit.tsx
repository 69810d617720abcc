import { useEffect, useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { sampleCirculateStore } from '@/business/SampleGarment/sampleCirculateStore';
import { ITab } from '@/business/SampleGarment/states';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Layout } from '@/components/Layout/Layout';
import { Toast } from '@/components/Toast/Toast';
import { space, text } from '@/components/theme';
import { canGoBack, goBack } from '@/utils/goBack';
import { useFinalSubmit } from '@/utils/useFinalSubmit';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { kinds, startValues, type BatchValues } from './batchForm';
import { DetailList, type DetailListHandle } from './DetailList';
import { findFault } from './findFault';
import { KindSwitch } from './KindSwitch';
import { SampleClothesFormFooter } from './SampleClothesFormFooter';
import { ScanWay } from './ScanWay';
import { sendBatch } from './sendBatch';

/** Lends, returns or passes on many garments at once. */
export function Edit() {
  const route = useRouteTexts<'tab'>();
  const tab = Object.values(ITab).find((one) => String(one) === route.tab) ?? ITab.LEND;
  const [defaultValues] = useState(() => startValues(tab, sampleCirculateStore.getState().batch));
  // The next form opens on the same tab, and doesn't find the same garments once more.
  useEffect(() => sampleCirculateStore.setState({ currentTab: tab, batch: [] }), [tab]);
  const form = useForm<BatchValues>({ defaultValues });
  const list = useRef<DetailListHandle>(null);
  const send = useFinalSubmit(async () => {
    const { name, verb } = kinds[tab];
    const batch = form.getValues(name);
    const fault = findFault(tab, batch);
    if (fault) return Toast.warn(fault);
    await sendBatch(tab, batch);
    Toast.success(`${verb}成功`);
    return goBack;
  });

  return (
    <Layout
      scroll={false}
      leftExtra={canGoBack() && <Cancel />}
      centerExtra="新增样衣借还"
      isSaving={send.isRunning}
      footerExtra={
        <FormProvider {...form}>
          <SampleClothesFormFooter tab={tab} onSend={send} />
        </FormProvider>
      }
    >
      <FormProvider {...form}>
        <KindSwitch tab={tab} />
        <View style={styles.body}>
          <DetailList key={tab} ref={list} tab={tab} />
        </View>
        <ScanWay tab={tab} onAdd={(key) => list.current?.show(key)} />
      </FormProvider>
    </Layout>
  );
}

function Cancel() {
  return (
    <SmallPressable role="button" onPress={goBack}>
      <Text style={text.muted}>取消</Text>
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  // As high as its lines, and scrolls when there are too many.
  body: { flexShrink: 1, marginTop: space.m },
});
