import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import type { FormFile } from '@/components/FilePicker/uploads';
import { FormItem } from '@/components/Form/FormItem';
import { FullPage } from '@/components/Layout/FullPage';
import { Toast } from '@/components/Toast/Toast';
import { panel, space } from '@/components/theme';
import type { ProductReturnProduct } from '@/services/oms/productReturn';

import { OrderCardGoods } from '../components/OrderCardGoods';

export type ExceptionFields = {
  quantity?: number | '';
  exceptionType?: number | '';
  reason?: string;
  files: FormFile[];
};

const exceptionTypes = [
  { value: 1, label: '质量问题' },
  { value: 2, label: '数量问题' },
  { value: 3, label: '其他' },
];

type Props = {
  product: ProductReturnProduct;
  onClose: () => void;
  onSave: (report: ExceptionFields) => void;
};

/** What is wrong with one returned product. */
export function ReturnExceptionForm({ product, onClose, onSave }: Props) {
  const { getValues } = useFormContext<ExceptionFields>();
  const save = () => {
    const report = getValues();
    if (!report.quantity) return Toast.warn('请填写异常数量');
    if (!report.exceptionType) return Toast.warn('请选择异常类型');
    onSave({ ...report });
  };
  const { productImgurl: productImgUrl, productName: title, productCode } = product;
  return (
    <FullPage title="汇报异常" isClose onBack={onClose} action="保存" icon="chucun" onAction={save}>
      <View style={styles.card}>
        <OrderCardGoods data={{ productImgUrl, title, productCode }} />
      </View>
      <View style={[styles.card, styles.fields]}>
        <FormItem name="quantity" title="异常数量" componentType="number" required showBorder />
        <FormItem
          name="exceptionType"
          title="异常类型"
          componentType="select"
          options={exceptionTypes}
          required
          showBorder
        />
        <FormItem name="reason" title="异常说明" componentType="textArea" />
        <FormItem name="files" title="图片" componentType="pictures" />
      </View>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, padding: space.m },
  fields: { paddingVertical: 0 },
});
