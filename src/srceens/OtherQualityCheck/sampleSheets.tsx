import { held, useSupplierChoices } from '@/business/QualityCheck/choices';
import { SubjectSheet as Sheet } from '@/business/QualityCheck/SubjectSheet';
import type { PickQuery } from '@/components/SelectItem/usePickList';
import {
  postProofingOrderPageList,
  type ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';
import {
  postResearchArchivePageQueryResearchArchive,
  type ResearchArchiveRecord,
} from '@/services/developecenter/researchArchive';
import type { QueryGroup } from '@/services/types';
import { getSearchParams } from '@/utils/searchParams';
import { withCode } from '@/utils/text';

import type { PickSheet } from './kind';

const audited: QueryGroup = {
  filters: [
    {
      conditions: [
        {
          fieldName: 'auditState',
          fieldType: 'integer',
          type: 'select',
          value: ['3'],
          operator: 'equal',
        },
      ],
    },
  ],
};

const findOrders = ({ searchValue, pageIndex, pageSize }: PickQuery) =>
  postProofingOrderPageList(
    getSearchParams(
      searchValue,
      ['proofingCode', 'sampleCode', 'sampleName'],
      { pageIndex, pageSize },
      { filterQuery: audited, tableQuery: undefined },
    ),
  );

const findSamples = ({ searchValue, pageIndex, pageSize }: PickQuery) =>
  postResearchArchivePageQueryResearchArchive(
    getSearchParams(searchValue, ['sampleCode', 'sampleName'], { pageIndex, pageSize }),
  );

/** Picks an audited proofing order. A sample may have several. */
export const ProofingOrderSheet: PickSheet = ({ sheet, held: { orderId }, onPick }) => (
  <Sheet<ProofingOrderListItem>
    sheet={sheet}
    title="选择来源单号"
    placeholder="输入采购单号/款式编码/名称"
    api={findOrders}
    checkKeys={orderId ? [orderId] : []}
    toSubject={(row) => ({
      url: row.imgUrl,
      name: row.sampleName,
      code: row.sampleCode,
      facts: [['打样单号: ', row.proofingCode]],
    })}
    onPick={(row) =>
      onPick({
        order: { label: row.proofingCode, value: row.proofingCode },
        orderId: row.id,
        orderType: row.templateType,
        subjectId: held(row.raId, withCode(row.sampleCode, row.sampleName)),
        supplierId: row.supplierId,
      })
    }
  />
);

export const SampleSheet: PickSheet = ({ sheet, held: { subjectId }, onPick }) => {
  const suppliers = useSupplierChoices();
  return (
    <Sheet<ResearchArchiveRecord>
      sheet={sheet}
      title="选择款式编码/名称"
      placeholder="输入款式名称/编码"
      api={findSamples}
      checkKeys={subjectId ? [subjectId] : []}
      toSubject={(row) => ({ url: row.imgUrl, name: row.sampleName, code: row.sampleCode })}
      pictureSize={40}
      onPick={({ id, sampleCode, sampleName, supplierId, supplierName }) =>
        onPick({
          subjectId: held(id, withCode(sampleCode, sampleName)),
          // A sample names its supplier without the code.
          supplierId:
            suppliers.find(({ value }) => value === supplierId) ??
            (held(supplierId, supplierName) || null),
        })
      }
    />
  );
};
