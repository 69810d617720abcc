import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { SectionCard } from '@/components/Card/SectionCard';
import { Loaded } from '@/components/Empty/Loaded';
import { KeyboardAvoidingView } from '@/components/Layout/KeyboardAvoidingView';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import type { ScrollHandle } from '@/components/stickTabsDetailPage/useTabbedScroll';
import { getInternalAuditProductInternalAuditProductId } from '@/services/developecenter/internalAudit';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { InternalAuditBaseInfo } from './InternalAuditBaseInfo';
import { InternalAuditHeader } from './InternalAuditHeader';
import { InternalAuditResultList } from './InternalAuditResultList';
import { InternalAuditSkuInfo } from './InternalAuditSkuInfo';
import { InternalAuditMethodEnum, takePages } from './internalAuditStore';
import { InternalAuditReviewModal } from './review/InternalAuditReviewModal';
import { forgetResults } from './review/reviewForm';

type Props = { id: string; method: number };

/** One sample of a meeting, with everybody's reviews. */
export function InternalAuditProductDetail({ id, method }: Props) {
  const sample = useLoad(
    getInternalAuditProductInternalAuditProductId,
    id ? { internalAuditProductId: id } : null,
    { refreshOnReturn: true },
  );
  const { data } = sample;
  const page = useRef<ScrollHandle>(null);
  const { width } = useWindowDimensions();
  const [opener, setOpener] = useState<'button' | 'result' | null>(null);

  const review = (from: 'button' | 'result') => {
    if (data) takePages({ ...data, id, productImgUrl: asList(data.productImgUrls)[0] });
    setOpener(from);
  };
  const showReviewed = async () => {
    await sample.reload();
    if (opener !== 'result' || method !== InternalAuditMethodEnum.SCORE) return;
    forgetResults();
    setOpener(null);
  };
  return (
    <KeyboardAvoidingView isStandardNavigator={false}>
      <StickTabsDetailPage
        ref={page}
        navHeader={data?.productCode || '样衣详情'}
        header={
          <InternalAuditHeader
            sample={data}
            method={method}
            onResults={() => page.current?.getScrollViewRef()?.scrollTo({ y: width + 250 })}
          />
        }
        tabs={[
          {
            key: 'BasicInfo',
            title: '基本信息',
            component: (
              <Loaded load={sample}>{(record) => <InternalAuditBaseInfo sample={record} />}</Loaded>
            ),
          },
          {
            key: 'SKU',
            title: 'SKU',
            component: data !== undefined && <InternalAuditSkuInfo sample={data} />,
          },
          {
            key: 'SpecialProcess',
            title: '评审记录',
            component: data !== undefined && (
              <SectionCard title="评审记录">
                <InternalAuditResultList
                  results={asList(data?.internalAuditResults)}
                  method={method}
                  onEdit={() => review('result')}
                />
              </SectionCard>
            ),
          },
        ]}
      />
      {data?.isAllowComment && (
        <PageFooter>
          <FooterButton onPress={() => review('button')}>
            {data.currentIsAudit ? '修改评审' : '评审'}
          </FooterButton>
        </PageFooter>
      )}
      <InternalAuditReviewModal
        sampleId={opener && id}
        method={method}
        onClose={() => setOpener(null)}
        onReviewed={showReviewed}
      />
    </KeyboardAvoidingView>
  );
}
