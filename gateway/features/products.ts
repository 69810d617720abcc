import type { postProductPageQueryProduct, ProductDetail } from '@/services/developecenter/product';
import type {
  StyleBomLine,
  StyleSizeInstructe,
} from '@/services/developecenter/standardInfoPackage';

import { storedPicture } from '../data/files';
import { processInstruction, sizeInstruction, sizesOf } from '../data/instructions';
import { bomOf } from '../data/orderMaterials';
import { brand, type User } from '../data/people';
import { proofingOrders, writtenOrderOf } from '../data/proofingOrders';
import { ordersOf } from '../data/purchaseOrders';
import { id } from '../data/sample';
import { skusOfStyle } from '../data/styleSkus';
import { styles, type Style } from '../data/styles';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';
import { found } from '../records';

/** The brand's styles as goods: their colours and SKUs, and how they are made. */
export const products: Feature = ({ data }) => {
  const stylesOf = (user: User) => (user.tenant === brand ? data(styles) : []);

  /** Who makes a style, the latest first. Most have not been ordered yet. */
  const makersOf = (user: User, style: Style) =>
    ordersOf(data, user)
      .filter((order) => order.styles.some((line) => line.style.id === style.id))
      .map(({ supplier }) => supplier.id);

  return {
    'POST /api/developecenter/product/page-query-product': ({
      user,
      body,
    }: Call<Sent<typeof postProductPageQueryProduct>>) => {
      const { supplierIds, ...query } = body;
      const wanted = (supplierIds as string[] | undefined) ?? [];
      const rows = stylesOf(user)
        .map((style) => ({ style, makers: wanted.length > 0 ? makersOf(user, style) : [] }))
        .filter(({ makers }) => wanted.every((supplierId) => makers.includes(supplierId)))
        .map(({ style, makers }) => ({
          id: style.id,
          supplierId: makers[0] ?? null,
          categoryName: /[裤裙]$/.test(style.name) ? '下装' : '上装',
          productCode: style.code,
          productName: style.name,
          imgUrl: style.imgUrl,
        }));
      return pagedList(rows, query);
    },

    'GET /api/developecenter/product/<id>/product-detail': ({
      user,
      params,
    }: Call): ProductDetail => {
      const style = found(stylesOf(user), params.id, '款式');
      const skus = skusOfStyle(style);
      const firsts = (field: 'colorCode' | 'sizeId') =>
        skus.filter((sku, i) => skus.findIndex((one) => one[field] === sku[field]) === i);
      const colors = firsts('colorCode').map(({ colorCode, colorName }) => ({
        id: id('skc', style.id, colorCode),
        productColorCode: colorCode,
        productColorName: colorName,
      }));
      return {
        id: style.id,
        productCode: style.code,
        productName: style.name,
        // The colours' own pictures come with the style's.
        files: style.imgUrl
          ? [...colors, style].map(({ id: objId }) => ({
              ...storedPicture(objId, style.imgUrl, `${style.code}.svg`),
              objId,
            }))
          : null,
        productSkcs: colors,
        productSkus: skus.map((sku) => ({
          id: sku.id,
          productSkuCode: sku.code,
          productColorCode: sku.colorCode,
          productColorName: sku.colorName,
          productSizeCode: sku.sizeCode,
          productSizeName: sku.sizeName,
          productShapeCode: sku.shapeCode,
          productShapeName: sku.shapeName,
        })),
        sizeGroups: firsts('sizeId').map(({ sizeId, sizeName }) => ({ sizeId, sizeName })),
      };
    },

    'GET /api/developecenter/standard-info-package/size-instructe-by-product-id/<productId>': ({
      params,
    }): StyleSizeInstructe => {
      const order = writtenOrderOf(data, params.productId);
      return order ? { ...sizeInstruction(order), linkId: order.id } : { linkId: null };
    },

    'GET /api/developecenter/standard-info-package/size-instructe-sizes/<linkId>': () => sizesOf(),

    'GET /api/developecenter/standard-info-package/<id>/technology-instructe-by-link-id': ({
      params,
    }) => processInstruction(found(data(proofingOrders), params.id, '资料包')),

    'GET /api/developecenter/standard-info-package/bom-tree-by-product-id/<productId>': ({
      params,
    }): { treeList: StyleBomLine[] } => {
      const order = writtenOrderOf(data, params.productId);
      const lines = order ? bomOf(data, order) : [];
      return {
        treeList: lines.map((line, i) => ({
          mtTypeCode: line.mtTypeName === '面料' ? 'ML' : 'FL',
          mtTypeName: line.mtTypeName,
          useTypeId: id('basic data', 'UseType', i === 0 ? '主料' : (line.mtTypeName ?? '')),
          range: line.range,
          loss: line.range ? 0.07 : null,
        })),
      };
    },
  };
};
