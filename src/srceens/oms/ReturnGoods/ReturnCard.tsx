import { StyleSheet, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { FigureCells } from '@/components/InfoCard/FigureCells';
import { StatusTag } from '@/components/Status/StatusTag';
import { color, panel, space } from '@/components/theme';
import type { ProductReturnRecord } from '@/services/oms/productReturn';
import { toFixedNumberConvertText } from '@/utils/amount';
import { asList } from '@/utils/asList';
import { withCode } from '@/utils/text';

import { OrderCardGoods } from '../components/OrderCardGoods';
import { OrderCardHeader } from '../components/OrderCardHeader';
import { OrderCardRemark } from '../components/OrderCardRemark';
import { CardActions } from './CardActions';
import { stateAfter } from './settling';
import { returnStates } from './status';

export function ReturnCard({ listItem: record, onChanged }: RowProps<ProductReturnRecord>) {
  return (
    <View style={styles.card}>
      <OrderCardHeader
        title={record.customerName}
        code={record.warehouseOutOrderNo || undefined}
        selectable={false}
        extra={<StatusTag value={Number(record.status)} options={returnStates} />}
      />
      {asList(record.productInfos).map((product, index) => (
        <View key={index} style={styles.product}>
          <OrderCardGoods
            data={{
              productImgUrl: product.productImgurl,
              title: withCode(product.productCode, product.productName),
            }}
            extra={product.isDelay && <StatusTag.Item label="已延期" status={color.remove} />}
          />
          <FigureCells
            data={[
              { title: '退货数量', value: product.returnQuantity },
              {
                title: '退货金额',
                value: toFixedNumberConvertText(product.returnAmount),
                color: color.remove,
              },
            ]}
          />
        </View>
      ))}
      <OrderCardRemark data={record.remark} />
      <CardActions
        record={record}
        onDone={(settling) => onChanged({ ...record, status: stateAfter[settling] })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
  product: { gap: space.s },
});
