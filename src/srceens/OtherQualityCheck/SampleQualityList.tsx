import { QcList } from '@/business/QualityCheck/QcList';
import { qcOperations } from '@/business/QualityCheck/qcOperations';
import type { RowProps } from '@/components/BaseList/ListRow';
import {
  postResearchArchiveGetResearchArchiveQcListPaged,
  postResearchArchiveResearchArchiveQcApproval,
  postResearchArchiveResearchArchiveQcDeApproval,
  postResearchArchiveResearchArchiveQcDelete,
  postResearchArchiveResearchArchiveQcVoid,
  type SampleQcRow,
} from '@/services/developecenter/researchArchive';
import { DATE_FORMAT, formatDate } from '@/utils/format';
import { withCode } from '@/utils/text';

import { CheckCard, countFigure } from './CheckCard';
import { routesOf } from './routes';
import { sample } from './sample';

const { addAt, detailAt, ...routes } = routesOf(sample);

const operations = qcOperations<SampleQcRow>({
  ...routes,
  audit: postResearchArchiveResearchArchiveQcApproval,
  antiAudit: postResearchArchiveResearchArchiveQcDeApproval,
  cancel: postResearchArchiveResearchArchiveQcVoid,
  remove: postResearchArchiveResearchArchiveQcDelete,
  offersMore: true,
});

export function SampleQualityList() {
  return (
    <QcList
      title={sample.name}
      placeholder="质检单号/样衣编码/名称"
      api={postResearchArchiveGetResearchArchiveQcListPaged}
      card={SampleCard}
      operations={operations}
      detailAt={detailAt}
      addAt={addAt}
    />
  );
}

function SampleCard(row: RowProps<SampleQcRow>) {
  const check = row.listItem;
  const { supplierCode } = check;
  return (
    <CheckCard
      row={row}
      subject={{
        name: check.researchArchiveName,
        code: check.researchArchiveCode,
        facts: [
          ['供应商：', supplierCode && withCode(supplierCode, check.supplierName)],
          ['质检时间：', formatDate(check.qcDate, DATE_FORMAT)],
        ],
      }}
      figures={[
        countFigure('质检数', check.qcQuantity ?? check.qualifiedQuantity),
        countFigure('合格率', check.qualifiedRate, '%'),
      ]}
    />
  );
}
