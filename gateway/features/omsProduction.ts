import type {
  AbnormalNodeCounts,
  FollowUpQuery,
  NodeReportProgress,
  postProductionFollowUpIdFetchProductionNodeSkuInfo,
  ReportExceptionRequest,
  ReportProgressRequest,
} from '@/services/oms/productionFollowUp';
import type { PackageQuery } from '@/services/oms/informationPackage';

import { fileAt } from '../data/files';
import {
  followStatusOf,
  stripOf,
  toFollowUp,
  toFollowUpRow,
  toRecord,
  toSchedule,
} from '../data/followUps';
import {
  attachmentsOf,
  baseInfoOf,
  materialsOf,
  sizesOfPackage,
  techniquesOf,
  technologyOf,
} from '../data/informationPackages';
import type { User } from '../data/people';
import { productionOf, takeReport, type ProductionNode } from '../data/production';
import { exceptionsOf, exceptionTypes } from '../data/productionExceptions';
import {
  isDueIn,
  isTaken,
  linesOf,
  ordersOf,
  type OrderedSku,
  type OrderedStyle,
} from '../data/purchaseOrders';
import { id, now } from '../data/sample';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature } from '../platform';
import { found } from '../records';

const followUp = '/api/oms/production-follow-up';
const informationPackage = '/api/oms/information-package';

/** The supplier reports on production and reads how a style is made. */
export const omsProduction: Feature = ({ data }) => {
  const followedBy = (user: User) => linesOf(ordersOf(data, user).filter(isTaken));
  const followed = ({ user, params }: Call) => found(followedBy(user), params.id, '生产跟进单');

  /** The names of the nodes that are in trouble, "" standing for the whole order. */
  const troublesOf = ({ order, line }: ReturnType<typeof followed>) =>
    exceptionsOf(data, order, line)
      .filter(({ isSolved }) => !isSolved)
      .map(
        ({ nodeId }) =>
          stripOf(data, order, line).find((node) => node.id === nodeId)?.productionNodeName ?? '',
      );

  /** The written answer to one question about a style that the maker has an order for. */
  const packageOf =
    <Answer>(answer: (line: OrderedStyle) => Answer) =>
    ({ user, query }: Call) => {
      const { purchaseOrderCode, productCode } = query as PackageQuery;
      const { line } =
        linesOf(ordersOf(data, user)).find(
          (one) => one.order.code === purchaseOrderCode && one.line.style.code === productCode,
        ) ?? refuse(404, '生产资料包不存在');
      return answer(line);
    };

  return {
    [`POST ${followUp}/query`]: ({ user, body }: Call<FollowUpQuery>) => {
      const due = isDueIn(body);
      const page = pagedList(
        followedBy(user).filter(({ line }) => due(line)),
        body,
        {
          searchKey: ({ order, line: { style } }, key) =>
            [order.code, order.customer.customerName, style.code, style.name].some((text) =>
              text.includes(String(key)),
            ),
          customerCode: ({ order }, code) => order.customer.customerCode === code,
          status: ({ order, line }, status) => followStatusOf(order, line) === Number(status),
          nodeExceptionName: (one, name) =>
            troublesOf(one).some((node) =>
              name === '整单异常' ? !node : name === '节点异常' ? node : node === name,
            ),
        },
      );
      return {
        ...page,
        items: page.items.map(({ order, line }) => toFollowUpRow(data, order, line)),
      };
    },
    [`GET ${followUp}/abnormal-node`]: ({ user }: Call): AbnormalNodeCounts => {
      const names = followedBy(user).flatMap(troublesOf);
      return {
        datas: {
          整单异常: [{ AbnormalCount: names.filter((name) => !name).length }],
          节点异常: names.filter(Boolean).map((name) => ({ [name]: 1 })),
        },
      };
    },
    [`GET ${followUp}/<id>`]: (call: Call) => {
      const { order, line } = followed(call);
      return toFollowUp(data, order, line);
    },

    [`POST ${followUp}/<id>/fetch-production-node-sku-info`]: (
      call: Call<Parameters<typeof postProductionFollowUpIdFetchProductionNodeSkuInfo>[1]>,
    ) => {
      const { order, line } = followed(call);
      const nodes = productionOf(data, order, line);
      const { productionNodeId, productionNodeDataSource: source } = call.body;
      const place = nodes.indexOf(found(nodes, productionNodeId, '生产节点'));
      const node = source === '2' ? nodes.find(({ name }) => name === '裁剪') : nodes[place - 1];
      return line.skus.map((sku) => ({
        color: sku.sku.colorCode,
        quantity: source === '1' || !node ? sku.ordered : reportedOf(node, sku),
      }));
    },
    [`POST ${followUp}/<id>/fetch-report-progress`]: (
      call: Call<{ productionNodeId: string; reportRecordId: string }>,
    ): NodeReportProgress => {
      const { order, line } = followed(call);
      const { productionNodeId, reportRecordId } = call.body;
      const node = found(productionOf(data, order, line), productionNodeId, '生产节点');
      const strip = found(stripOf(data, order, line), productionNodeId, '生产节点');
      return {
        productionNodeId,
        productionNodeName: node.name,
        completedRate: strip.completedRate,
        completedQuantity: strip.completedQuantity,
        ...toSchedule(node),
        reportRecord: toRecord(line, node, found(node.reports, reportRecordId, '汇报记录')),
      };
    },
    [`POST ${followUp}/<id>/save-report-progress`]: (call: Call<ReportProgressRequest>) => {
      const { user, body } = call;
      const { order, line } = followed(call);
      const nodes = productionOf(data, order, line);
      const node = found(nodes, body.productionNodeId, '生产节点');
      if (node.isCompleted) refuse(400, '该节点已完成，不能再汇报');
      const before = body.id ? found(node.reports, body.id, '汇报记录') : null;
      const pieces: { [orderedSkuId: string]: number } = {};
      body.skuRecords.forEach(({ id: skuId, color, quantity }, i, lines) => {
        // The last line of a colour is the colour's own, where everything is asked for.
        const isColours = !lines.slice(i + 1).some((other) => other.color === color);
        if (node.carries === 'code' && isColours) return;
        pieces[found(line.skus, skuId, 'SKU').id] = quantity;
      });
      const total = Object.values(pieces).reduce((sum, count) => sum + count, 0);
      const report = {
        id: before?.id ?? id('production report', node.id, now(), node.reports.length),
        creationTime: before?.creationTime ?? now(),
        reportTime: body.reportTime ?? null,
        reporter: user.nickName,
        pieces,
        total: body.totalQuantity ?? total,
        isFinish: body.isCompleted ?? false,
        remark: body.remark ?? null,
        files: body.filePaths.map(fileAt),
      };
      takeReport(line, nodes, node, report);
      return true;
    },
    [`DELETE ${followUp}/<id>/report-progress`]: (call: Call) => {
      const { order, line } = followed(call);
      const { productionNodeId, reportRecordId } = call.query;
      const node = found(productionOf(data, order, line), productionNodeId, '生产节点');
      const report = found(node.reports, reportRecordId, '汇报记录');
      node.reports = node.reports.filter((one) => one !== report);
    },

    [`POST ${followUp}/<id>/report-exception`]: (call: Call<ReportExceptionRequest>) => {
      const { user, body } = call;
      const { order, line } = followed(call);
      const { productionFollowUpNodeId: nodeId } = body;
      if (nodeId) found(productionOf(data, order, line), nodeId, '生产节点');
      const exceptions = exceptionsOf(data, order, line);
      exceptions.unshift({
        id: id('production exception', line.id, now(), exceptions.length),
        nodeId: nodeId ?? null,
        creationTime: now(),
        creatorName: user.nickName,
        typeDesc: exceptionTypes[body.exceptionType] ?? refuse(400, '异常类型不存在'),
        reason: body.exceptionReason,
        filePaths: body.filePaths,
        isSolved: false,
      });
      return true;
    },
    [`POST ${followUp}/<id>/solve-exception`]: (call: Call<{ exceptionRecordId: string }>) => {
      const { order, line } = followed(call);
      const exceptions = exceptionsOf(data, order, line);
      const exception = found(exceptions, call.body.exceptionRecordId, '异常记录');
      if (exception.isSolved) refuse(400, '异常已解决');
      exception.isSolved = true;
      return true;
    },
    [`DELETE ${followUp}/<id>/report-exception`]: (call: Call) => {
      const { order, line } = followed(call);
      const exceptions = exceptionsOf(data, order, line);
      const exception = found(exceptions, call.query.exceptionRecordId, '异常记录');
      exceptions.splice(exceptions.indexOf(exception), 1);
      return true;
    },

    [`GET ${informationPackage}/base-info`]: packageOf((line) => baseInfoOf(data, line)),
    [`GET ${informationPackage}/attachment`]: packageOf((line) => attachmentsOf(data, line)),
    [`GET ${informationPackage}/size-instructe`]: packageOf((line) => sizesOfPackage(data, line)),
    [`GET ${informationPackage}/technology-instructe`]: packageOf((line) =>
      technologyOf(data, line),
    ),
    [`GET ${informationPackage}/package-materail-bom`]: packageOf((line) =>
      materialsOf(data, line),
    ),
    [`GET ${informationPackage}/proofing-order-special-process`]: packageOf((line) =>
      techniquesOf(data, line),
    ),
  };
};

const reportedOf = ({ reports }: ProductionNode, { id: skuId }: OrderedSku) =>
  reports.reduce((sum, { pieces }) => sum + (pieces[skuId] ?? 0), 0);
