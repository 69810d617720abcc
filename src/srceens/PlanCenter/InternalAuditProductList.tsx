import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BaseList, type BaseListHandle } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import { Loaded } from '@/components/Empty/Loaded';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { space } from '@/components/theme';
import {
  getInternalAuditProductInternalAuditProductId,
  postInternalAuditGetProductPaged,
  type InternalAuditProductRow,
} from '@/services/developecenter/internalAudit';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { InternalAuditProductCard, SampleActions } from './InternalAuditProductCard';
import { InternalAuditResultList } from './InternalAuditResultList';
import { takePages } from './internalAuditStore';
import { InternalAuditReviewModal } from './review/InternalAuditReviewModal';
import { forgetResults } from './review/reviewForm';

const searchFields = ['productCode', 'productName'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '默认排序',
    key: 'orderByMethod',
    fieldType: 'integer',
    showBar: true,
    isBaseParams: true,
    defaultTitle: '默认排序',
    defaultValue: '0',
    initialValue: '0',
    data: [
      { label: '评分高到低', value: '1' },
      { label: '评分低到高', value: '2' },
    ],
  },
  {
    type: 'select',
    title: '评审状态',
    key: 'status',
    fieldType: 'integer',
    showBar: true,
    isBaseParams: true,
    data: [
      { label: '待评审', value: '1' },
      { label: '已评审', value: '2' },
    ],
  },
  { type: 'multiple', title: '波段', key: 'bandId', baseDataKey: 'Band', showBar: true },
];
const listRender = { masonry: InternalAuditProductCard };

type Props = { id: string; name: string; method: number };

/** The samples of one meeting. */
export function InternalAuditProductList({ id, name, method }: Props) {
  const list = useRef<BaseListHandle<InternalAuditProductRow>>(null);
  const [reviewedId, setReviewedId] = useState<string | null>(null);
  const [judged, setJudged] = useState<InternalAuditProductRow | null>(null);
  // Stars and verdicts that weren't sent are kept during a look at "详情", but forgotten when the meeting is left.
  useEffect(() => forgetResults, []);
  const record = useLoad(
    getInternalAuditProductInternalAuditProductId,
    judged && { internalAuditProductId: judged.id },
  );

  const take = (sample: InternalAuditProductRow) => takePages(sample, list.current?.getData());
  const review = (sample: InternalAuditProductRow) => {
    take(sample);
    setReviewedId(sample.id);
  };
  return (
    <SampleActions value={{ method, take, review, showResults: setJudged }}>
      <BaseList
        ref={list}
        title={name}
        placeholder="样衣名称/编号"
        api={postInternalAuditGetProductPaged}
        searchFields={searchFields}
        locationParams={{ internalAuditId: id }}
        filterData={filterData}
        listRender={listRender}
      />
      <BottomSheetModal title="评审记录" visible={judged !== null} onClose={() => setJudged(null)}>
        <ScrollView contentContainerStyle={styles.results}>
          <Loaded load={record}>
            {(sample) => (
              <InternalAuditResultList
                results={asList(sample?.internalAuditResults)}
                method={method}
                onEdit={() => judged && review(judged)}
              />
            )}
          </Loaded>
        </ScrollView>
      </BottomSheetModal>
      <InternalAuditReviewModal
        sampleId={reviewedId}
        method={method}
        onClose={() => setReviewedId(null)}
        onReviewed={() => {
          void list.current?.refresh();
          void record.reload();
        }}
      />
    </SampleActions>
  );
}

const styles = StyleSheet.create({
  results: { paddingHorizontal: space.m, paddingBottom: space.m },
});
