import { Image, StyleSheet, Text, View } from 'react-native';

import { enabledStates } from '@/components/Status/enabledStates';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, fontSize, radius, space, text } from '@/components/theme';
import { asList } from '@/utils/asList';
import { formatCardNumber } from '@/utils/text';

import { counted, Section } from './Section';
import type { SectionProps } from './types';

/** Where the supplier is paid. The first account is the main one. */
export function BankList({ detail: { supplierAccountBanks } }: SectionProps) {
  return (
    <Section title={counted('银行信息', supplierAccountBanks)}>
      {asList(supplierAccountBanks).map(({ bank, bankAccount, status }, index) => (
        <View key={index} style={styles.row}>
          <Image source={require('../../../../assets/bank.png')} style={styles.mark} />
          <View style={styles.account}>
            <View style={styles.bank}>
              <Text style={styles.name}>{bank}</Text>
              {index === 0 && <Text style={styles.main}>主卡</Text>}
            </View>
            <Text style={text.note}>{formatCardNumber(bankAccount) || '-'}</Text>
          </View>
          <StatusWrapper options={enabledStates} value={status ?? 0} />
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  mark: { width: 48, height: 48, borderRadius: 24 },
  account: { flex: 1 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.body, flexShrink: 1 },
  main: {
    flexShrink: 0,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    fontSize: fontSize.small,
    lineHeight: 18,
    color: color.white,
    backgroundColor: color.warning,
  },
});
