import type {
  postProductQcGetProductQcListPaged,
  postProductQcGetProductQcQuantity,
  postProductQcSaveProductQc,
  ProductQcOrder,
  ProductQcQuantity,
  ProductQcRow,
  QcAuditResult,
} from '@/services/productordercenter/productQc';

import { basicData } from '../data/basicData';
import { filesOf } from '../data/files';
import { agencies, suppliers } from '../data/partners';
import { colleagues, type User } from '../data/people';
import { modeNames, productQcOrders, productQcOrdersOf } from '../data/productQc';
import { linesOf, ordersOf, type OrderedSku } from '../data/purchaseOrders';
import { id, now } from '../data/sample';
import { styles } from '../data/styles';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found, moveOn, nextCode } from '../records';

/** Quality checks of finished products. */
export const finishProductQc: Feature = ({ data }) => {
  const toRow = (check: ProductQcOrder): ProductQcRow & { creationTime?: string | null } => {
    const style = data(styles).find((one) => one.id === check.productId);
    const sum = (field: 'qcQuantity' | 'qualifiedQuantity') =>
      (check.qcSkus ?? []).reduce((total, line) => total + (Number(line[field]) || 0), 0);
    const qcQuantity = sum('qcQuantity');
    return {
      id: check.id,
      code: check.code,
      status: check.status,
      creationTime: check.creationTime,
      supplierName: check.supplierName,
      qcManName: check.qcManName,
      productQcModeName: modeNames[check.productQcMode],
      qcStageName: check.qcStageName,
      qcDate: check.qcDate,
      imgUrl: style?.imgUrl,
      productName: style?.name,
      productCode: style?.code,
      originOrderCode: check.originOrderCode,
      qcQuantity,
      qualifiedRate: qcQuantity && Math.round((100 * sum('qualifiedQuantity')) / qcQuantity),
      qcResultId: check.qcResultId,
      qcResultName: check.qcResultName,
    };
  };

  const chosen = ({ user, body }: Call<string[]>) =>
    body.map((checkId) => found(productQcOrdersOf(data, user), checkId, '质检单'));

  /**
   * Adds the pieces of audited checks to the inspected ones of their order, or takes them off again (-1). The next
   * checks of the order start from there.
   */
  const count = (user: User, checks: ProductQcOrder[], sign: 1 | -1) => {
    for (const { originOrderId, productId, qcSkus } of checks) {
      const order = ordersOf(data, user).find((one) => one.id === originOrderId);
      const skus = order?.styles.find(({ style }) => style.id === productId)?.skus ?? [];
      for (const { skuId, skcCode, qcQuantity } of qcSkus ?? []) {
        const inspected = skus.find(
          ({ sku }) => (!skuId || sku.id === skuId) && (!skcCode || sku.colorCode === skcCode),
        );
        if (inspected) inspected.inspected += sign * (Number(qcQuantity) || 0);
      }
    }
    return { successfulCount: checks.length };
  };

  return {
    'POST /api/productordercenter/product-qc/get-product-qc-list-paged': ({
      user,
      body,
    }: Call<Sent<typeof postProductQcGetProductQcListPaged>>) =>
      pagedList(productQcOrdersOf(data, user).map(toRow), body),

    'GET /api/productordercenter/product-qc/<id>/product-qc-detail': ({ user, params }: Call) =>
      found(productQcOrdersOf(data, user), params.id, '质检单'),

    'POST /api/productordercenter/product-qc/get-product-qc-quantity': ({
      user,
      body: { productQcDimension, productId, purchaseOrderId, skcCodes = [], skuIds = [] },
    }: Call<Sent<typeof postProductQcGetProductQcQuantity>>): ProductQcQuantity[] => {
      const skus = linesOf(ordersOf(data, user))
        .filter(({ order }) => !purchaseOrderId || order.id === purchaseOrderId)
        .filter(({ line }) => line.style.id === productId)
        .flatMap(({ line }) => line.skus);
      const sum = (isMeant: (sku: OrderedSku) => boolean) => {
        const meant = skus.filter(isMeant);
        const total = (field: 'ordered' | 'inspected') =>
          meant.reduce((pieces, sku) => pieces + sku[field], 0);
        return {
          orderQuantity: purchaseOrderId ? total('ordered') : null,
          alreadyQcQuantity: total('inspected'),
        };
      };
      if (productQcDimension === 2) {
        return skcCodes.map((skcCode) => ({
          skcCode,
          ...sum(({ sku }) => sku.colorCode === skcCode),
        }));
      }
      if (productQcDimension === 3) {
        return skuIds.map((skuId) => ({ skuId, ...sum(({ sku }) => sku.id === skuId) }));
      }
      return [{ productId, ...sum(() => true) }];
    },

    'POST /api/productordercenter/product-qc/save-product-qc': ({
      user,
      body,
    }: Call<Sent<typeof postProductQcSaveProductQc>>): string => {
      const checks = data(productQcOrders);
      const before = body.id ? found(productQcOrdersOf(data, user), body.id, '质检单') : null;
      if (before && before.status !== 1) refuse(400, '只能修改未审核的质检单');
      const style = found(data(styles), body.productId, '款式');
      const order =
        body.originType === 1
          ? found(ordersOf(data, user), body.originOrderId, '采购单')
          : undefined;
      const nameOf = (valueId: string | null | undefined) =>
        valueId ? found(data(basicData), valueId, '选项').basicDataName : null;
      const supplier = data(suppliers).find((one) => one.id === body.supplierId);
      const agency = data(agencies).find((one) => one.id === body.qcSupplierId);
      const inspector = colleagues(data, user).find((one) => one.id === body.qcManId);
      const code = before?.code ?? nextCode(checks, 'CPZJ');
      const checkId = before?.id ?? id('new product qc', code, now());
      const files = checks.flatMap(({ attachmentFileList }) => attachmentFileList ?? []);
      const check: ProductQcOrder = {
        ...before,
        id: checkId,
        code,
        status: 1,
        originType: body.originType,
        originTypeName: order ? '采购单' : '其他',
        originOrderId: order?.id,
        originOrderCode: order?.code,
        orderTypeName: body.orderTypeName,
        productId: style.id,
        supplierId: body.supplierId,
        supplierCode: supplier?.supplierCode,
        supplierName: supplier?.supplierName,
        qcDate: body.qcDate,
        qcStageId: body.qcStageId,
        qcStageName: nameOf(body.qcStageId),
        qcSupplierId: body.qcSupplierId,
        qcSupplierCode: agency?.supplierCode,
        qcSupplierName: agency?.supplierName,
        qcManId: body.qcManId,
        qcManName:
          inspector?.nickName ?? (before?.qcManId === body.qcManId ? before?.qcManName : null),
        remark: body.remark,
        productQcType: body.productQcType,
        productQcDimension: body.productQcDimension,
        productQcMode: body.productQcMode,
        qcSkus: body.qcSkus.map((line, i) => ({ ...line, id: id('qc sku', checkId, i) })),
        qcQualities: body.qcQualities.map((item, i) => ({
          ...item,
          id: id('qc quality', checkId, i),
          productQcId: checkId,
        })),
        qcSizes: body.qcSizes,
        qcResultId: body.qcResultId || null,
        qcResultName: nameOf(body.qcResultId),
        suggest: body.suggest,
        attachmentFileList: filesOf(data, body.attachment, files),
        creatorName: before ? before.creatorName : user.nickName,
        creationTime: before ? before.creationTime : now(),
        lastModifierName: before && user.nickName,
        lastModificationTime: before && now(),
      };
      if (before) checks.splice(checks.indexOf(before), 1, check);
      else checks.unshift(check);
      return checkId;
    },

    'POST /api/productordercenter/product-qc/product-qc-approval': (
      call: Call<string[]>,
    ): QcAuditResult => {
      const checks = chosen(call);
      if (!checks.every(({ qcResultId }) => qcResultId)) refuse(400, '质检单没有质检结果');
      moveOn(checks, 'status', [1], 3);
      return count(call.user, checks, 1);
    },
    'POST /api/productordercenter/product-qc/product-qc-de-approval': (
      call: Call<string[]>,
    ): QcAuditResult => {
      const checks = chosen(call);
      moveOn(checks, 'status', [3], 1);
      return count(call.user, checks, -1);
    },
    'POST /api/productordercenter/product-qc/product-qc-void': (call: Call<string[]>) =>
      moveOn(chosen(call), 'status', [1], 4, '只能作废未审核的质检单'),
    'POST /api/productordercenter/product-qc/product-qc-delete': (call: Call<string[]>) => {
      const checks = chosen(call);
      if (!checks.every(({ status }) => status === 1 || status === 4)) {
        refuse(400, '当前质检单不可删除');
      }
      const all = data(productQcOrders);
      for (const check of checks) all.splice(all.indexOf(check), 1);
    },
  };
};
