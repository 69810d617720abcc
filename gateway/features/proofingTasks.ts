import type {
  MyTaskDto,
  NodeDetailDto,
  ProofingScanDetail,
} from '@/services/developecenter/proofingOrder';

import { brand, people, type User } from '../data/people';
import { nodesOf, type ProofingNode } from '../data/proofingNodes';
import { proofingOrders } from '../data/proofingOrders';
import type { Feature } from '../platform';

/** The steps of a proofing order, found by the code on its label. */
export const proofingTasks: Feature = ({ data }) => {
  function toNode(node: ProofingNode, user: User): NodeDetailDto {
    const person = data(people).find(({ id }) => id === node.personId);
    return {
      nodeId: node.id,
      poNodeId: node.id,
      nodeName: node.name,
      nodeProgress: node.progress,
      progress: node.progress,
      isContainSelf: person === user,
      isWarning: node.progress !== 3 && Date.parse(node.planEndTime) < Date.now(),
      chargePersonId: person?.id,
      chargePersonName: person?.nickName,
      imgUrl: person?.headImgUrl,
      planEndTime: node.planEndTime,
      actualEndTime: node.actualEndTime,
    };
  }

  const toTask = (node: ProofingNode, user: User): MyTaskDto => ({
    ...toNode(node, user),
    id: node.id,
    planStartTime: node.planStartTime,
    actualStartTime: node.actualStartTime,
  });

  return {
    'GET /api/developecenter/proofing-order/proofing-order-node-by-code': ({
      user,
      query: { barCode },
    }): ProofingScanDetail => {
      const orders = user.tenant === brand ? data(proofingOrders) : [];
      const order = orders.find(({ proofingCode }) => proofingCode === barCode);
      if (!order) return { archiveDto: null, nodeDetailDtos: [], myTaskDtos: [], isMyTask: false };
      const nodes = nodesOf(data, order);
      const own = nodes.filter(({ personId }) => personId === user.id);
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
        nodeDetailDtos: nodes.map((node) => toNode(node, user)),
        myTaskDtos: own.map((node) => toTask(node, user)),
        isMyTask: own.length > 0,
      };
    },
  };
};
