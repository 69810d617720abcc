import { Loaded } from '@/components/Empty/Loaded';
import { EditorPage } from '@/components/Layout/EditorPage';
import { postReceiveOrderCenterFetchCustomers } from '@/services/oms/receiveOrderCenter';
import {
  getScheduledReleaseId,
  postScheduledReleaseFetchGoodsInfo,
} from '@/services/oms/scheduledRelease';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { formOf, formOfOrder } from './appointForm';
import { AppointEditor, type Start } from './AppointEditor';
import { GOODS_BY } from './model';
import { readRecord } from '../components/readRecord';

type Question = { id: string } | Record<'customerCode' | 'productCode', string>;

/** Books a delivery: a new one, one for an order, or once more what was refused or taken back. */
export function AppointDeliverEdit() {
  const { id = '', type, orderData } = useRouteTexts<'id' | 'type' | 'orderData'>();
  const isNew = type === 'add';
  const order = readRecord(orderData, ['customerCode', 'productCode']);
  const question = isNew
    ? order && { customerCode: order.customerCode, productCode: order.productCode }
    : { id };
  const start = useLoad(loadStart, question);
  const customers = useLoad(postReceiveOrderCenterFetchCustomers, {});

  const title = isNew ? '新建预约单' : '编辑预约单';
  if (question && !start.data) {
    return (
      <EditorPage title={title}>
        <Loaded load={start}>{() => null}</Loaded>
      </EditorPage>
    );
  }
  return (
    <AppointEditor
      key={id}
      id={isNew ? null : id}
      title={title}
      start={start.data ?? empty}
      customers={asList(customers.data)}
      onAskAgain={customers.failure ? customers.reload : undefined}
    />
  );
}

const empty: Start = { before: null, form: { goods: [], files: [] } };

async function loadStart(question: Question): Promise<Start> {
  if ('id' in question) {
    const before = dataOf(await getScheduledReleaseId(question));
    if (!before) throw '预约单不存在';
    return { before, form: formOf(before) };
  }
  const offered = await postScheduledReleaseFetchGoodsInfo({
    ...question,
    deliverGoodsType: GOODS_BY.ORDER,
  });
  return { before: null, form: formOfOrder(question.customerCode, asList(offered)) };
}
