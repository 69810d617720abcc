import { QcList } from '@/business/QualityCheck/QcList';
import { qcOperations } from '@/business/QualityCheck/qcOperations';
import {
  postProductQcGetProductQcListPaged,
  postProductQcProductQcApproval,
  postProductQcProductQcDeApproval,
  postProductQcProductQcDelete,
  postProductQcProductQcVoid,
  type ProductQcRow,
} from '@/services/productordercenter/productQc';

import { FinishProductCard } from './FinishProductCard';
import { detailAt, editorAt } from './routes';

const operations = qcOperations<ProductQcRow>({
  audit: postProductQcProductQcApproval,
  antiAudit: postProductQcProductQcDeApproval,
  cancel: postProductQcProductQcVoid,
  remove: postProductQcProductQcDelete,
  editAt: ({ id }) => editorAt('edit', id),
  copyAt: ({ id }) => editorAt('add', id),
});

export function FinishProduct() {
  return (
    <QcList
      title="成品质检"
      api={postProductQcGetProductQcListPaged}
      card={FinishProductCard}
      operations={operations}
      detailAt={({ id }) => detailAt(id)}
      addAt={editorAt('add')}
    />
  );
}
