import { useRef } from 'react';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Card } from '@/components/Card/Card';
import { RetryLine } from '@/components/Empty/RetryLine';
import { FormItem } from '@/components/Form/FormItem';
import { Icon } from '@/components/Icon/Icon';
import type { SelectItemHandle } from '@/components/SelectItem/SelectItemWrapper';
import { color, space } from '@/components/theme';
import { postBasicDataListCondition } from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BankAccountSheet } from './BankAccountSheet';

/** Who gets the money, and how. */
export function PayeeCard({ supplierId }: { supplierId: string | null | undefined }) {
  const accounts = useRef<SelectItemHandle>(null);
  const methods = useLoad(postBasicDataListCondition, { groupCodes: ['PaymentMethod'] });
  return (
    <>
      <Card title="付款信息" cardStyle={sides}>
        <FormItem
          name="payablePaymentInfo.bankAccountNum"
          title="银行账户"
          componentType="input"
          keyboardType="number-pad"
          required
          showBorder
          inputComponents={{
            renderIcon: (
              <SmallPressable
                role="button"
                aria-label="选择银行账号"
                hitSlop={14}
                onPress={() => accounts.current?.show()}
              >
                <Icon name="a-tongyongaLxiangqing" size={16} color={color.secondary} />
              </SmallPressable>
            ),
          }}
        />
        <FormItem
          name="payablePaymentInfo.openAccountName"
          title="开户名"
          componentType="input"
          required
          showBorder
        />
        <FormItem
          name="payablePaymentInfo.openAccountBank"
          title="开户行"
          componentType="input"
          showBorder
        />
        <FormItem
          name="payablePaymentInfo.dotName"
          title="网点名称"
          componentType="input"
          showBorder
        />
        <FormItem
          name="payablePaymentInfo.lineNum"
          title="联合号"
          componentType="input"
          showBorder
        />
        <FormItem
          name="payablePaymentInfo.transferModeId"
          title="付款方式"
          componentType="select"
          options={asList(methods.data).map(({ id, basicDataName }) => ({
            value: id,
            label: basicDataName,
          }))}
          showBorder
        />
        {methods.failure && <RetryLine onRetry={methods.reload} />}
        <FormItem
          name="payablePaymentInfo.deadlineDate"
          title="截止日期"
          componentType="picker"
          showBorder
        />
        <FormItem name="payablePaymentInfo.remark" title="付款摘要" componentType="input" />
      </Card>
      <BankAccountSheet sheet={accounts} supplierId={supplierId} />
    </>
  );
}

const sides = { marginHorizontal: space.m };
