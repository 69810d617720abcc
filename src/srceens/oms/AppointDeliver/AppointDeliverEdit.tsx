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

import { formOf, formOfOrder, type OrderToBook } from './appointForm';
import { AppointEditor, type Start } from './AppointEditor';
import { GOODS_BY } from './model';
import { readRecord } from '../components/readRecord';

type Question = { id: string } | OrderToBook;

const orderFields = ['customerCode', 'productCode', 'purchaseOrderNo'] as const;

/** Books a delivery: a new one, one for an order, or once more what was refused or taken back. */
export function AppointDeliverEdit() {
  const { id = '', type, orderData } = useRouteTexts<'id' | 'type' | 'orderData'>();
  const isNew = type === 'add';
  const question = isNew ? readRecord(orderData, orderFields) : { id };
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
const nothingToBook = '该订单没有可预约的商品';

async function loadStart(question: Question): Promise<Start> {
  if ('id' in question) {
    const before = dataOf(await getScheduledReleaseId(question));
    if (!before) throw '预约单不存在';
    return { before, form: formOf(before) };
  }
  const { customerCode, productCode } = question;
  const offered = await postScheduledReleaseFetchGoodsInfo({
    customerCode,
    productCode,
    deliverGoodsType: GOODS_BY.ORDER,
  });
  const form = formOfOrder(question, asList(offered));
  return { before: null, form, note: form.goods.length === 0 ? nothingToBook : undefined };
}
