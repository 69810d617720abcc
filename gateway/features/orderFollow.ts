import type {
  postOrderFollowUpGetReportDetailSkuInfo,
  postOrderFollowUpGetReportNumber,
  postOrderFollowUpGetReportRecords,
  postOrderFollowUpPageQueryOrderFollowUp,
  postOrderFollowUpReportProgress,
} from '@/services/productordercenter/orderFollowUp';

import { filesOf } from '../data/files';
import {
  numbersFrom,
  toOrderFollowUp,
  toOrderFollowUpRow,
  toOrderReport,
  toReportSku,
} from '../data/orderFollowUps';
import type { User } from '../data/people';
import { productionOf, takeReport } from '../data/production';
import { isTaken, linesOf, ordersOf } from '../data/purchaseOrders';
import { id, now } from '../data/sample';
import { pagedList } from '../pagedList';
import { refuse, wholeBody, type Call, type Feature, type Sent } from '../platform';
import { found } from '../records';

const followUp = '/api/productordercenter/order-follow-up';

/** How far the brand's purchase orders are. */
export const orderFollow: Feature = ({ data }) => {
  const followedBy = (user: User) => linesOf(ordersOf(data, user).filter(isTaken));

  const nodeOf = (user: User, followUpId: string, planId: string) => {
    const { order, line } = found(followedBy(user), followUpId, '跟进单');
    const nodes = productionOf(data, order, line);
    return { order, line, nodes, node: found(nodes, planId, '生产节点') };
  };

  return {
    [`POST ${followUp}/page-query-order-follow-up`]: ({
      user,
      body,
    }: Call<Sent<typeof postOrderFollowUpPageQueryOrderFollowUp>>) =>
      pagedList(
        followedBy(user).map(({ order, line }) => toOrderFollowUpRow(data, order, line)),
        body,
      ),
    [`GET ${followUp}/order-follow-up-detail/<followUpId>`]: ({ user, params }: Call) => {
      const { order, line } = found(followedBy(user), params.followUpId, '跟进单');
      return toOrderFollowUp(data, order, line);
    },
    [`POST ${followUp}/get-report-records`]: ({
      user,
      body: { followUpId, productionPlanId },
    }: Call<Sent<typeof postOrderFollowUpGetReportRecords>>) => {
      const { line, node } = nodeOf(user, followUpId, productionPlanId);
      return node.reports.map((report) => toOrderReport(line, node, report));
    },
    [`POST ${followUp}/get-report-detail-sku-info`]: ({
      user,
      body,
    }: Call<Sent<typeof postOrderFollowUpGetReportDetailSkuInfo>>) => {
      const { line } = found(followedBy(user), body.followUpId, '跟进单');
      return line.skus.map((sku) => toReportSku(line, sku));
    },
    [`POST ${followUp}/get-report-number`]: ({
      user,
      body: { followUpId, productionPlanId, numberSource },
    }: Call<Sent<typeof postOrderFollowUpGetReportNumber>>) => {
      const { line, nodes, node } = nodeOf(user, followUpId, productionPlanId);
      return numbersFrom(numberSource, line, nodes, node);
    },
    [`POST ${followUp}/report-progress`]: ({
      user,
      body,
    }: Call<Sent<typeof postOrderFollowUpReportProgress>>) => {
      const { order, line, nodes, node } = nodeOf(
        user,
        body.orderFollowUpId,
        body.productionPlanId,
      );
      if (order.status === 4) refuse(400, '订单已结案，不能再汇报');
      if (node.isCompleted) refuse(400, '该节点已完成，不能再汇报');
      const pieces = Object.fromEntries(
        body.reportByDetailNumber.map(({ skuId, number }) => [
          line.skus.find(({ sku }) => sku.id === skuId)?.id ?? refuse(404, 'SKU不存在'),
          number,
        ]),
      );
      if (node.carries === 'code') {
        // One piece is scanned at a time.
        const scanned = line.skus.find(({ sku }) => sku.code === body.scanCode);
        pieces[scanned?.id ?? refuse(404, '该条码不属于此订单')] = 1;
      }
      takeReport(line, nodes, node, {
        id: id('production report', node.id, now(), node.reports.length),
        creationTime: now(),
        reportTime: body.reportTime ? new Date(body.reportTime).toISOString() : null,
        reporter: user.nickName,
        pieces,
        total: body.number ?? Object.values(pieces).reduce((sum, count) => sum + count, 0),
        isFinish: body.isFinish === 1,
        remark: body.remark ?? null,
        files: filesOf(data, body.fileIds),
      });
      return wholeBody({ code: 200, data: true, message: '' });
    },
  };
};
