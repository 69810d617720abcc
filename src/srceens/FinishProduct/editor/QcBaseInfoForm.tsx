import { useRef } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import {
  held,
  idOf,
  toOptions,
  useAgencies,
  useAgencyChoices,
  useDictionary,
  useQcDictionary,
  useSupplierChoices,
  useSuppliers,
  withOwn,
} from '@/business/QualityCheck/choices';
import { MissingChoices } from '@/business/QualityCheck/MissingChoices';
import { ProductSheet } from '@/business/QualityCheck/ProductSheet';
import { PurchaseOrderSheet } from '@/business/QualityCheck/PurchaseOrderSheet';
import { FormItem } from '@/components/Form/FormItem';
import type { SelectItemHandle } from '@/components/SelectItem/SelectItemWrapper';
import { panel, space } from '@/components/theme';
import { withCode } from '@/utils/text';
import { useLoad } from '@/utils/useLoad';

import { ORIGINTYPE } from '../model';
import { inspectorChoices, loadInspectors } from './inspectors';
import { Step } from './Step';
import type { Counted } from './useCounted';
import type { QcValues } from './values';

const origins = [
  { label: '采购单', value: ORIGINTYPE.PURCHASE },
  { label: '其他', value: ORIGINTYPE.REMARK },
];

type Props = {
  /** What the form started with. */
  own: QcValues;
  /** The chosen style. */
  product: Counted['product'];
};

/** Where the goods come from, what they are, and who inspects them. */
export function QcBaseInfoForm({ own, product }: Props) {
  const { setValue } = useFormContext<QcValues>();
  const [originType, originOrder, productId, supplierId] = useWatch<
    QcValues,
    ['originType', 'originOrder', 'productId', 'supplierId']
  >({ name: ['originType', 'originOrder', 'productId', 'supplierId'] });
  const { data: style } = product;
  const isOrdered = originType === ORIGINTYPE.PURCHASE;

  const { QcStage } = useQcDictionary();
  const suppliers = useSupplierChoices();
  const agencies = useAgencyChoices();
  const inspectors = useLoad(loadInspectors, {});
  const orderSheet = useRef<SelectItemHandle>(null);
  const styleSheet = useRef<SelectItemHandle>(null);

  const write = (values: Partial<QcValues>) => {
    for (const [name, value] of Object.entries(values)) {
      // What is undefined isn't sent.
      setValue(name as keyof QcValues, value ?? null);
    }
  };
  const changeOrigin = (value: QcValues['originType']) => {
    if (value === originType) return;
    write({
      originType: value,
      originOrder: null,
      orderTypeName: null,
      supplierId: null,
      productId: null,
      stored: {},
      typed: {},
    });
  };

  /** The order brings these with it. */
  const fromOrder = (value: QcValues['productId']) => ({
    disabled: isOrdered,
    ...(isOrdered && !idOf(value) && { selectComponents: { renderLabel: '来源于单号' } }),
  });
  return (
    <Step>
      <View style={styles.card}>
        <MissingChoices others={inspectors} />
        <FormItem
          name="code"
          title="质检单号"
          componentType="input"
          disabled
          placeholder="由系统生成"
          showBorder
        />
        <FormItem
          name="qcStageId"
          title="质检阶段"
          componentType="select"
          options={toOptions(QcStage)}
          load={useDictionary()}
          showBorder
        />
        <FormItem
          name="originType"
          title="来源类型"
          componentType="select"
          required
          options={origins}
          selectComponents={{ allowClear: false }}
          onConfirm={([origin]) => changeOrigin(Number(origin.value))}
          showBorder
        />
        <FormItem
          name="originOrder"
          title="来源单号"
          componentType="select"
          required
          showField={isOrdered}
          onFieldPress={() => orderSheet.current?.show()}
          showBorder
        />
        <FormItem
          name="orderTypeName"
          title="订单类型"
          componentType="input"
          disabled
          showField={isOrdered}
          placeholder="来源于单号"
          showBorder
        />
        <FormItem
          name="supplierId"
          title="供应商"
          componentType="select"
          options={withOwn(suppliers, own.supplierId)}
          load={useSuppliers()}
          {...fromOrder(supplierId)}
          showBorder
        />
        <FormItem
          name="productId"
          title="款式编码/名称"
          componentType="select"
          required
          options={
            style
              ? [{ value: style.id, label: withCode(style.productCode, style.productName) }]
              : []
          }
          load={product}
          {...fromOrder(productId)}
          onFieldPress={() => originType === ORIGINTYPE.REMARK && styleSheet.current?.show()}
          showBorder
        />
        <FormItem name="qcDate" title="质检日期" componentType="picker" required showBorder />
        <FormItem
          name="qcSupplierId"
          title="质检机构"
          componentType="select"
          options={withOwn(agencies, own.qcSupplierId)}
          load={useAgencies()}
          showBorder
        />
        <FormItem
          name="inspector"
          title="质检员"
          componentType="cascader"
          options={inspectorChoices(inspectors.data ?? [], own.inspector)}
          load={inspectors}
          showBorder
        />
        <FormItem name="remark" title="备注" componentType="input" />
      </View>
      {isOrdered ? (
        <PurchaseOrderSheet
          sheet={orderSheet}
          placeholder="输入采购单号"
          productId={idOf(productId)}
          purchaseOrderId={idOf(originOrder)}
          onPick={(row) =>
            write({
              originOrder: held(row.purchaseOrderId, row.purchaseOrderCode),
              orderTypeName: row.orderTypeName,
              supplierId: held(row.supplierId, withCode(row.supplierCode, row.supplierName)),
              productId: held(row.productId, withCode(row.productCode, row.productName)),
            })
          }
        />
      ) : (
        <ProductSheet
          sheet={styleSheet}
          productId={idOf(productId)}
          supplierId={idOf(supplierId)}
          onPick={(row) =>
            write({ productId: held(row.id, withCode(row.productCode, row.productName)) })
          }
        />
      )}
    </Step>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, paddingHorizontal: space.m },
});
