import { QcList } from '@/business/QualityCheck/QcList';
import { qcOperations } from '@/business/QualityCheck/qcOperations';
import type { RowProps } from '@/components/BaseList/ListRow';
import {
  postPreProductSampleQcGetPreProductSampleQcListPaged,
  postPreProductSampleQcPreProductSampleQcApproval,
  postPreProductSampleQcPreProductSampleQcDeApproval,
  postPreProductSampleQcPreProductSampleQcDelete,
  postPreProductSampleQcPreProductSampleQcVoid,
  type PreProductSampleQcRow,
} from '@/services/productordercenter/preProductSampleQc';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { CheckCard, countFigure } from './CheckCard';
import { prenatal } from './prenatal';
import { routesOf } from './routes';

const { addAt, detailAt, ...routes } = routesOf(prenatal);

const operations = qcOperations<PreProductSampleQcRow>({
  ...routes,
  audit: postPreProductSampleQcPreProductSampleQcApproval,
  antiAudit: postPreProductSampleQcPreProductSampleQcDeApproval,
  cancel: postPreProductSampleQcPreProductSampleQcVoid,
  remove: postPreProductSampleQcPreProductSampleQcDelete,
  offersMore: true,
});

export function PrenatalQualityCheck() {
  return (
    <QcList
      title={prenatal.name}
      api={postPreProductSampleQcGetPreProductSampleQcListPaged}
      card={PrenatalCard}
      operations={operations}
      detailAt={detailAt}
      addAt={addAt}
    />
  );
}

function PrenatalCard(row: RowProps<PreProductSampleQcRow>) {
  const check = row.listItem;
  return (
    <CheckCard
      row={row}
      subject={{
        name: check.productName,
        code: check.productCode,
        facts: [
          ['采购单号：', check.purchaseOrderCode],
          ['质检日期：', formatDate(check.qcDate, DATE_FORMAT)],
        ],
      }}
      figures={[countFigure('质检数量', check.qcQuantity ?? check.qualifiedQuantity)]}
    />
  );
}
