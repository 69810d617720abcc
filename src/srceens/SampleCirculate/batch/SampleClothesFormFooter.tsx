import { sumBy, uniqBy } from 'es-toolkit';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import type { Tab } from '@/business/SampleGarment/states';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { color, fontSize, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import { goBack } from '@/utils/goBack';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { kinds, type BatchValues } from './batchForm';
import { findFault } from './findFault';
import { sendBatch } from './sendBatch';

/** How many garments the current tab holds, and the button that tells the platform. */
export function SampleClothesFormFooter({ tab }: { tab: Tab }) {
  const { name, verb } = kinds[tab];
  const { getValues } = useFormContext<BatchValues>();
  const lines = useWatch<BatchValues, `${typeof name}.lines`>({ name: `${name}.lines` });

  const send = useFinalSubmit(async () => {
    const batch = getValues(name);
    const fault = findFault(tab, batch);
    if (fault) {
      Toast.warn(fault);
      return;
    }
    await sendBatch(tab, batch);
    Toast.success(`${verb}成功`);
    return goBack;
  });

  const pieces = sumBy(lines, ({ count }) => Number(count) || 0);
  const styleCount = uniqBy(lines, ({ sampleCode }) => sampleCode).length;
  const skuCount = uniqBy(lines, ({ skuCode }) => skuCode).length;
  return (
    <PageFooter>
      <View style={styles.total}>
        <Text style={text.small}>
          {verb}:<Text style={styles.pieces}>{pieces}</Text>件
        </Text>
        <View style={styles.line} />
        <Text numberOfLines={1} style={styles.kinds}>
          {styleCount}个款,{skuCount}个SKU
        </Text>
      </View>
      <FooterButton style={styles.button} onPress={send}>
        确定{verb}
      </FooterButton>
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  pieces: { fontSize: fontSize.large, color: color.remove },
  line: { width: 1, height: 12, backgroundColor: color.faint },
  kinds: { ...text.note, flexShrink: 1 },
  button: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
