import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Desc } from '@/components/InfoCard/Desc';
import { space } from '@/components/theme';
import type { QcOrder } from '@/services/productordercenter/productQc';
import { DATE_FORMAT, formatDate } from '@/utils/format';
import { withCode } from '@/utils/text';

type Props = {
  order: QcOrder;
  /** What kind of order or sample it is, under the name that the check has for it. */
  type: { label: string; value: string | null | undefined };
  supplier: string | null | undefined;
};

/** The section "基本信息" of a check. */
export function QcBaseInfo({ order, type, supplier }: Props) {
  const agency = order.qcSupplierCode && withCode(order.qcSupplierCode, order.qcSupplierName);
  return (
    <Card title="基本信息">
      <View style={{ paddingBottom: space.m }}>
        <Desc
          span={2}
          options={[
            { label: '质检单号:', value: order.code },
            { label: '来源类型:', value: order.originTypeName },
            type,
            { label: '供应商:', value: supplier },
            { label: '质检日期:', value: formatDate(order.qcDate, DATE_FORMAT) },
            { label: '质检机构:', value: agency },
            { label: '质检员:', value: order.qcManName },
            { label: '质检阶段:', value: order.qcStageName },
            { label: '备注:', value: order.remark },
          ]}
        />
      </View>
    </Card>
  );
}
