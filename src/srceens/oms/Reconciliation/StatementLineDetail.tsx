import { StyleSheet, Text, View } from 'react-native';

import { Collapse } from '@/components/Card/Collapse';
import { Icon } from '@/components/Icon/Icon';
import { WhenNear } from '@/components/Layout/PlaceAhead';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';

import { DataTable } from '../components/DataTable';
import { expenseColumns, skuColumns, styleColumn } from './lineColumns';
import type { StatementGroup } from './statementLines';

const skuColumnsOfOrder = [styleColumn, ...skuColumns];

type Props = {
  group: StatementGroup;
  isByStyle: boolean;
  isOpen: boolean;
  onFold: () => void;
};

/** The lines of one order or style of a statement, in a card that folds. */
export function StatementLineDetail({ group, isByStyle, isOpen, onFold }: Props) {
  return (
    <Collapse
      sections={[group]}
      activeSections={isOpen ? [0] : []}
      onChange={onFold}
      customStyle={styles.card}
      renderHeader={({ code, amount }) => (
        <View style={styles.header}>
          <Text style={styles.code}>{code}</Text>
          <Fact label="结算金额: " value={amount} valueStyle={text.strong} empty="" />
          <Icon
            name={isOpen ? 'a-jiantoua3xialashang' : 'a-jiantoua2xialaxia'}
            size={16}
            color={color.secondary}
          />
        </View>
      )}
      renderContent={({ skus, expenses }) => (
        <>
          <DataTable
            title="对账明细"
            list={skus}
            columns={isByStyle ? skuColumns : skuColumnsOfOrder}
          />
          <WhenNear height={120 + expenses.length * 60}>
            <DataTable title="其它费用" list={expenses} columns={expenseColumns} />
          </WhenNear>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: { margin: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 46,
    padding: space.s,
    paddingHorizontal: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  code: { ...text.strong, flex: 1 },
});
