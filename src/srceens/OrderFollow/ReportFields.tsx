import { useFormContext, useWatch } from 'react-hook-form';

import { byColour } from '@/business/Production/byColour';
import { DataSource } from '@/business/Production/DataSource';
import { Quantities } from '@/business/Production/Quantities';
import { ReportEnd } from '@/business/Production/ReportEnd';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import {
  postOrderFollowUpGetReportNumber,
  type FollowUpInfo,
  type ReportSkuInfo,
} from '@/services/productordercenter/orderFollowUp';
import { formatText } from '@/utils/format';
import { dataOf } from '@/utils/request';

import {
  askedNodes,
  filledFrom,
  hasQuantities,
  reportMethods,
  transformValues,
  type ReportForm,
} from './reportForm';

const numberSourceOptions = [
  { value: 1, label: '获取采购数' },
  { value: 2, label: '获取裁剪数' },
  { value: 3, label: '获取上一节点汇报数' },
];

const quantity = {
  componentType: 'number',
  numberComponents: { mode: 'digits' },
} as const satisfies Partial<FormItemProps>;

type Props = {
  followUpId: string;
  nodes: FollowUpInfo[];
  skuInfos: ReportSkuInfo[];
  /** The node that the page was opened for. If only one offered node has this id, no other can be chosen. */
  askedId: string;
};

/** What the chosen node asks for. */
export function ReportFields({ followUpId, nodes, skuInfos, askedId }: Props) {
  const { control, getValues, setValue } = useFormContext<ReportForm>();
  const chosenId = useWatch({ control, name: 'chosenId' });
  const node = nodes.find(({ id }) => id === chosenId);
  const isFixed = askedNodes(nodes, askedId).length === 1;
  const { asks, hasTime } = reportMethods[node?.reportMethod ?? 0]!;
  return (
    <>
      {asks === 'code' && (
        <FormItem name="scanCode" title="扫描条码" componentType="input" showBorder />
      )}
      <FormItem
        name="chosenId"
        title="当前节点"
        componentType="select"
        options={nodes.map(({ id, nodeName }) => ({ value: id, label: formatText(nodeName) }))}
        selectComponents={{}}
        onFieldPress={isFixed ? () => {} : undefined}
        onConfirm={([{ value }]) => {
          setValue('chosenId', String(value));
          setValue('source', '');
        }}
        showBorder
      />
      {hasQuantities(asks) && (
        <>
          <DataSource
            options={numberSourceOptions}
            load={async (productionPlanId, source) => {
              const reply = await postOrderFollowUpGetReportNumber({
                followUpId,
                productionPlanId,
                numberSource: Number(source),
              });
              const numbers = dataOf(reply);
              return numbers && filledFrom(numbers, getValues('skuInfos'));
            }}
          />
          {asks === 'total' && <FormItem name="number" title="总数量" {...quantity} showBorder />}
          <FormItem name="files" title="上传图片" componentType="pictures" showBorder />
        </>
      )}
      {asks === 'skus' && <Quantities groups={sizeRows(skuInfos)} field={quantity} />}
      {asks === 'colours' && (
        <Quantities groups={[{ rows: colourRows(skuInfos) }]} field={quantity} />
      )}
      {asks === 'code' && <Quantities groups={sizeRows(skuInfos)} field={{}} />}
      {node && <ReportEnd hasTime={hasTime} />}
    </>
  );
}

/** Colours of one name stand together. */
const sizeRows = (skuInfos: readonly ReportSkuInfo[]) =>
  byColour(skuInfos, ({ productColorName }) => productColorName).map(({ code, places }) => ({
    title: formatText(code),
    rows: places.map((place) => {
      const { productSizeName, productShapeName } = skuInfos[place];
      const shape = productShapeName ? `(${productShapeName})` : '';
      return { name: `skuInfos.${place}.number`, label: `${formatText(productSizeName)} ${shape}` };
    }),
  }));

const colourRows = (skuInfos: readonly ReportSkuInfo[]) =>
  transformValues(skuInfos).map(({ productColorName }, place) => ({
    name: `reportByDetailNumber.${place}.number`,
    label: formatText(productColorName),
  }));
