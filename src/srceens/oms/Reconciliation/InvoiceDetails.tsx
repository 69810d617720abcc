import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { uploaded, type KeptFile } from '@/components/FilePicker/uploads';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { Toast } from '@/components/Toast/Toast';
import { panel, space, text } from '@/components/theme';
import {
  postFinancialReconciliationInvoiceSave,
  type StatementInvoice,
} from '@/services/oms/financialReconciliation';
import { goBack } from '@/utils/goBack';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { ExpressCompanyField } from '../components/ExpressCompanyField';
import { emptyInvoice, formOfStored, missingOf, toRequest, type InvoiceForm } from './invoiceForm';
import { useRecognition } from './useRecognition';

const amount = { componentType: 'input', keyboardType: 'decimal-pad' } as const;
const invoiceItems: FormItemProps[] = [
  { name: 'invoiceNumber', title: '发票号码', componentType: 'input' },
  { name: 'invoiceDate', title: '开票日期', componentType: 'picker' },
  { name: 'purchaserTaxNumber', title: '纳税人识别号', componentType: 'input' },
  { name: 'purchaserBankAccountInfo', title: '开户行及账号', componentType: 'input' },
  { name: 'invoiceAmountPreTax', title: '不含税金额', ...amount },
  { name: 'invoiceTax', title: '发票税额', ...amount },
  { name: 'totalAmount', title: '发票金额', ...amount },
];

type Props = {
  /** The statement. */
  billId: string;
  /** The stored invoice that shall be changed. */
  before: StatementInvoice | null;
};

/** An invoice, typed or read from its picture. */
export function InvoiceDetails({ billId, before }: Props) {
  const form = useForm<InvoiceForm>({
    defaultValues: before ? formOfStored(before) : emptyInvoice,
  });
  const { isReading, isUnreadable } = useRecognition(form);
  const hint = isUnreadable ? '未能识别图片，请核对下方信息' : '拍照上传，系统自动识别卡号等信息';

  const save = useFinalSubmit(async () => {
    // The form may still hold what another picture says.
    if (isReading) return Toast.warn('发票识别中，请稍候');
    const filled = form.getValues();
    const missing = missingOf(filled);
    if (missing) return Toast.warn(missing);
    const files = await uploaded<KeptFile>(filled.files);
    await postFinancialReconciliationInvoiceSave(toRequest(filled, { billId, before, files }));
    Toast.success('保存成功');
    return goBack;
  });

  return (
    <Layout
      // A function of its own: two quick taps on the arrow of the page above must not close the filled form, too.
      leftExtra={<BackIcon onPress={() => goBack()} />}
      centerExtra="对账明细"
      isSaving={save.isRunning}
      footerExtra={
        <PageFooter>
          <FooterButton type="default" onPress={goBack}>
            取消
          </FooterButton>
          <FooterButton onPress={save}>保存</FooterButton>
        </PageFooter>
      }
    >
      <FormProvider {...form}>
        <View style={styles.page}>
          <View style={[styles.card, styles.picture]}>
            <Text role="heading" style={text.strong}>
              发票图片
            </Text>
            <Text style={text.note}>{isReading ? '识别中…' : hint}</Text>
            <FormItem
              name="files"
              componentType="pictures"
              pictureComponents={{ mode: 'card', maxLength: 1 }}
            />
          </View>
          <View style={styles.card}>
            {invoiceItems.map((item, index) => (
              <FormItem
                key={item.name}
                {...item}
                required
                showBorder={index < invoiceItems.length - 1}
              />
            ))}
          </View>
          <View style={styles.card}>
            <ExpressCompanyField />
            <FormItem name="expressNumber" title="物流单号" componentType="input" />
          </View>
        </View>
      </FormProvider>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  card: { ...panel, paddingHorizontal: space.m },
  picture: { paddingTop: space.m },
});
