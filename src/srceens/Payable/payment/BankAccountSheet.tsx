import type { RefObject } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Checkbox } from '@/components/Checkbox/Checkbox';
import type { PickQuery } from '@/components/SelectItem/usePickList';
import {
  SelectItemWrapper,
  type SelectItemHandle,
} from '@/components/SelectItem/SelectItemWrapper';
import { Toast } from '@/components/Toast/Toast';
import { space, text } from '@/components/theme';
import { postSupplierIdDetail, type SupplierAccountBank } from '@/services/developecenter/supplier';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';

import type { PaymentValues } from './paymentValues';

/** The platform can't search the accounts of a supplier, so they are filtered here. */
async function findAccounts({ supplierId, searchValue }: PickQuery) {
  if (!supplierId) return [];
  const supplier = dataOf(await postSupplierIdDetail({ id: supplierId }));
  return asList(supplier?.supplierAccountBanks).filter(({ bankAccount, accountName, bank }) =>
    [bankAccount, accountName, bank].some((held) => held?.includes(searchValue.trim())),
  );
}

type Props = {
  /** Opens it. */
  sheet: RefObject<SelectItemHandle | null>;
  supplierId: string | null | undefined;
};

/** Fills in an account of the supplier. Everything can still be changed by hand. */
export function BankAccountSheet({ sheet, supplierId }: Props) {
  const { getValues, setValue } = useFormContext<PaymentValues>();
  const held = useWatch<PaymentValues, 'payablePaymentInfo.bankAccountNum'>({
    name: 'payablePaymentInfo.bankAccountNum',
  });
  const take = (account: SupplierAccountBank) =>
    setValue('payablePaymentInfo', {
      ...getValues('payablePaymentInfo'),
      bankAccountNum: account.bankAccount ?? '',
      openAccountName: account.accountName ?? '',
      openAccountBank: account.bank,
      dotName: account.bankWebsiteName,
      lineNum: account.bankNumber,
    });
  return (
    <SelectItemWrapper<SupplierAccountBank>
      ref={sheet}
      title="选择银行账号"
      placeholder="输入银行账号"
      api={findAccounts}
      supplierId={supplierId}
      // The number tells the accounts apart: one holder often has several of them.
      keyName="bankAccount"
      checkKeys={held ? [held] : []}
      listItem={(account, isChecked) => <AccountRow account={account} isChecked={isChecked} />}
      onConfirm={(_keys, [account]) => {
        sheet.current?.close();
        if (account) take(account);
        else Toast.warn('请选择一条数据');
      }}
    />
  );
}

function AccountRow({ account, isChecked }: { account: SupplierAccountBank; isChecked: boolean }) {
  const { accountName, status, bank, bankAccount } = account;
  return (
    <View style={styles.row}>
      <Checkbox value={isChecked} isRound />
      <View style={styles.texts}>
        <Text style={text.strong}>
          {accountName || '-'}({status === 1 ? '主卡' : '副卡'})
        </Text>
        <View style={styles.account}>
          <Text style={styles.bank}>{bank || '-'}</Text>
          <Text style={text.small}>{bankAccount || '-'}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  texts: { flex: 1 },
  account: { flexDirection: 'row', gap: space.m },
  bank: { ...text.note, flex: 1 },
});
