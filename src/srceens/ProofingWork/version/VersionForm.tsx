import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import type { EnumItem } from '@/services/developecenter/common';
import type { ProofingOrderBasicData } from '@/services/developecenter/proofingOrder';
import {
  postResearchArchiveReviewReEdit,
  type ReEditRequest,
} from '@/services/developecenter/researchArchiveReview';
import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';
import type { Load } from '@/utils/useLoad';

import { FormBody } from '../FormBody';
import { OrderHeader } from '../OrderHeader';
import { SaveFooter } from '../SaveFooter';
import { useRest } from '../useRest';
import { ChoiceCard } from './ChoiceCard';
import { missingIn, toRequest, toValues, type VersionValues } from './versionValues';
import { VersionLines } from './VersionLines';

type Props = {
  place: Pick<ReEditRequest, 'researchArchiveId' | 'proofingOrderId'>;
  order: ProofingOrderBasicData;
  types: BasicDataItem[];
  methods: BasicDataItem[];
  radios: Load<EnumItem[]>;
  nodes: Load<{ nodeId: string; nodeName: string }[]>;
};

export function VersionForm({ place, order, types, methods, radios, nodes }: Props) {
  const [defaultValues] = useState(() => toValues(order, types));
  const form = useForm<VersionValues>({ defaultValues });
  const rest = useRest(form);

  return (
    <FormProvider {...form}>
      <FormBody isSaving={rest.isSaving}>
        <OrderHeader proofingOrderId={place.proofingOrderId} />
        <ChoiceCard
          title="单据信息"
          name="orderRadios"
          load={radios}
          options={asList(radios.data).map(({ value, desc }) => ({ value, label: desc }))}
        />
        <ChoiceCard
          title="打样节点"
          name="proofingNodeIds"
          load={nodes}
          options={asList(nodes.data).map(({ nodeId, nodeName }) => ({
            value: nodeId,
            label: nodeName,
          }))}
        />
        <Card title="调整信息">
          <FormItem
            name="templateTypeId"
            title="样板类型"
            componentType="select"
            options={types.map(toOption)}
            required
            showBorder
          />
          <FormItem
            name="proofingModeId"
            title="打样方式"
            componentType="select"
            options={methods.map(toOption)}
            required
            showBorder
          />
          <FormItem name="revisionReason" title="评审建议" componentType="textArea" />
        </Card>
        <VersionLines />
      </FormBody>
      <SaveFooter<VersionValues>
        rest={rest}
        missingIn={missingIn}
        save={(values, isAudit) =>
          postResearchArchiveReviewReEdit(toRequest(values, place, isAudit))
        }
      />
    </FormProvider>
  );
}

const toOption = ({ id, basicDataName }: BasicDataItem) => ({ value: id, label: basicDataName });
