import type {
  getProofingOrderProofingOrderNodeReportLogsReportId,
  MyTaskDto,
  NodeDetailDto,
  NodeReportRequest,
  postProofingOrderGetNodes,
  ProofingOrderListItem,
  ProofingScanDetail,
  SkuTaskDto,
} from '@/services/developecenter/proofingOrder';

import { brand, people, type User } from '../data/people';
import { findPart, nodesOf, type NodePart, type ProofingNode } from '../data/proofingNodes';
import { proofingOrders } from '../data/proofingOrders';
import { skusOf } from '../data/proofingSkus';
import { now } from '../data/sample';
import { refuse, type Call, type Feature, type Reply, type Sent } from '../platform';

const [notStarted, inProgress, paused, completed] = [0, 1, 2, 3];

/** What somebody has reported by bringing a part into one of these states. */
const operationTypes: Record<number, number> = { [inProgress]: 0, [paused]: 1, [completed]: 2 };

/** The steps of a proofing order, found by the code on its label, and the reports on them. */
export const proofingTasks: Feature = ({ data }) => {
  const ordersOf = (user: User) => (user.tenant === brand ? data(proofingOrders) : []);
  const find = (user: User, orderId: string) =>
    ordersOf(user).find(({ id }) => id === orderId) ?? refuse(404, '打样单不存在');

  function personOf({ personId }: NodePart) {
    const person = data(people).find(({ id }) => id === personId);
    return {
      chargePersonId: person?.id,
      chargePersonName: person?.nickName,
      imgUrl: person?.headImgUrl,
    };
  }

  function sharesOf(order: ProofingOrderListItem, { isShared, parts }: ProofingNode): SkuTaskDto[] {
    if (!isShared) return [];
    const skus = skusOf(order);
    return parts.map((part) => {
      const sku = skus.find(({ id }) => id === part.skuId)!;
      return {
        ...personOf(part),
        reportId: part.id,
        skuId: sku.id,
        raImgUrl: order.imgUrl,
        colorName: sku.colorName,
        sizeName: sku.sizeName,
        shapeName: sku.shapeName,
        progress: part.progress,
        ...timesOf(part),
      };
    });
  }

  function toNode(order: ProofingOrderListItem, node: ProofingNode, user: User): NodeDetailDto {
    const own = node.parts.filter(({ personId }) => personId === user.id);
    const [only] = node.parts;
    return {
      nodeId: node.id,
      poNodeId: node.id,
      nodeName: node.name,
      nodeProgress: stateOf(node.parts),
      progress: stateOf(own),
      isContainSelf: own.length > 0 || node.staff.includes(user.id),
      isWarning: node.isFlagged,
      multiParticipation: node.isShared,
      ...(!node.isShared && personOf(only)),
      reportId: node.isShared || !only.personId ? null : only.id,
      skuDtos: sharesOf(order, node),
      planEndTime: node.planEndTime,
      actualEndTime: stateOf(node.parts) === completed ? timesOf(only).actualEndTime : null,
    };
  }

  /** A shared step is a task for each SKU that the person has of it. */
  const toTasks = (order: ProofingOrderListItem, node: ProofingNode, user: User): MyTaskDto[] =>
    node.parts
      .filter(({ personId }) => personId === user.id)
      .map((part) => ({
        id: part.id,
        nodeName: node.name,
        nodeProgress: stateOf(node.parts),
        progress: part.progress,
        poNodeId: node.id,
        reportId: part.id,
        multiParticipation: node.isShared,
        chargePersonName: user.nickName,
        imgUrl: user.headImgUrl,
        skuDtos: sharesOf(order, node),
        planStartTime: node.planStartTime,
        planEndTime: node.planEndTime,
        ...timesOf(part),
        timeConsuming: timeConsumed(part),
        remark: part.remark,
      }));

  return {
    'GET /api/developecenter/proofing-order/proofing-order-node-by-code': ({
      user,
      query: { barCode },
    }): ProofingScanDetail => {
      const order = ordersOf(user).find(({ proofingCode }) => proofingCode === barCode);
      if (!order) return { archiveDto: null, nodeDetailDtos: [], myTaskDtos: [], isMyTask: false };
      const nodes = nodesOf(data, order);
      const tasks = nodes.flatMap((node) => toTasks(order, node, user));
      return {
        archiveDto: {
          poId: order.id,
          poCode: order.proofingCode,
          raId: order.raId,
          raCode: order.sampleCode,
          raName: order.sampleName,
          imgUrl: order.imgUrl,
          templateTypeName: order.templateType,
          designer: order.designer,
        },
        nodeDetailDtos: nodes.map((node) => toNode(order, node, user)),
        myTaskDtos: tasks,
        isMyTask: tasks.length > 0,
      };
    },

    'POST /api/developecenter/proofing-order/proofing-order-node-report': ({
      user,
      body: { proofingOrderId, poNodeId, reportIds, progress, remark },
    }: Call<NodeReportRequest>) => {
      const nodes = nodesOf(data, find(user, proofingOrderId));
      const node = nodes.find(({ id }) => id === poNodeId) ?? refuse(404, '打样节点不存在');
      const isMeant = ({ id, personId }: NodePart) =>
        reportIds.length > 0 ? reportIds.includes(id) : !personId || personId === user.id;
      const parts = node.parts.filter(isMeant);
      if (parts.length === 0) refuse(400, '任务不存在');
      if (parts.some(({ personId }) => personId && personId !== user.id)) {
        refuse(403, '任务由其他员工负责');
      }
      if (parts.some(({ personId }) => !personId) && !node.staff.includes(user.id)) {
        refuse(403, '没有权限领取该任务');
      }
      if (parts.some((part) => part.progress === completed)) refuse(400, '任务已完成');

      const before = nodes.slice(0, nodes.indexOf(node));
      const unfinished = before.filter((other) => stateOf(other.parts) !== completed);
      if (progress === completed && unfinished.length > 0)
        return unfinished.map(({ name }) => name);
      for (const part of parts) {
        part.personId = user.id;
        part.progress = progress;
        part.remark = remark ?? part.remark;
        part.log.push({
          operationType: operationTypes[progress],
          operationTime: now(),
          operatorId: user.id,
          operatorName: user.nickName,
          operatorAvatar: user.headImgUrl,
        });
      }
    },

    'GET /api/developecenter/proofing-order/proofing-order-node-report-logs/<reportId>': ({
      user,
      params: { reportId },
    }): Reply<typeof getProofingOrderProofingOrderNodeReportLogsReportId> =>
      (user.tenant === brand && findPart(data, reportId)?.log) || refuse(404, '任务不存在'),

    'POST /api/developecenter/proofing-order/get-nodes': ({
      user,
      body: orderIds,
    }: Call<Sent<typeof postProofingOrderGetNodes>>) =>
      orderIds
        .flatMap((orderId) => nodesOf(data, find(user, orderId)))
        .map(({ id: nodeId, name: nodeName }) => ({ nodeId, nodeName })),
  };
};

/** How far several people are together. */
function stateOf(parts: NodePart[]): number {
  const states = new Set(parts.map(({ progress }) => progress));
  if (states.size === 1) return parts[0].progress;
  if (states.has(inProgress)) return inProgress;
  if (states.has(paused)) return paused;
  return states.has(completed) ? inProgress : notStarted;
}

const timesOf = ({ log, progress }: NodePart) => ({
  actualStartTime: log[0]?.operationTime,
  actualEndTime: progress === completed ? log.at(-1)?.operationTime : undefined,
});

/** The time between each start and the pause or the end after it. */
function timeConsumed({ log }: NodePart): string {
  const starts = log.filter(({ operationType }) => operationType === 0);
  const time = starts.reduce((sum, start) => {
    const later = log.slice(log.indexOf(start));
    const end = later.find(({ operationType }) => [1, 2].includes(operationType));
    return sum + Date.parse(end?.operationTime ?? now()) - Date.parse(start.operationTime);
  }, 0);
  const hours = Math.floor(time / 3_600_000);
  return `${Math.floor(hours / 24)}天${hours % 24}小时`;
}
