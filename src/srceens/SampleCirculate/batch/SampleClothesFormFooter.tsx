import { sumBy, uniqBy } from 'es-toolkit';
import { useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import type { Tab } from '@/business/SampleGarment/states';
import type { Press } from '@/components/Button/ButtonWrapper';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { color, fontSize, space, text } from '@/components/theme';

import { kinds, type BatchValues } from './batchForm';

type Props = { tab: Tab; onSend: Press };

/** How many garments the current tab holds, and the button that tells the platform. */
export function SampleClothesFormFooter({ tab, onSend }: Props) {
  const { name, verb } = kinds[tab];
  const lines = useWatch<BatchValues, `${typeof name}.lines`>({ name: `${name}.lines` });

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
      <FooterButton style={styles.button} onPress={onSend}>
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
