import { Toast } from '@/components/Toast/Toast';
import { getCommonEnumByName } from '@/services/developecenter/common';
import {
  postProofingOrderBasicData,
  postProofingOrderGetNodes,
} from '@/services/developecenter/proofingOrder';
import { postBasicDataListCondition } from '@/services/infrastructurecenter/basicData';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { FormFooter } from '../FormFooter';
import { enabled } from '../enabled';
import { ProofingPage } from '../ProofingPage';
import { WaitingForm } from '../WaitingForm';
import { VersionForm } from './VersionForm';
import { sortTypes } from './versionValues';

type Props = { proofingOrderId: string; raId: string };

/** Has the sample of an order made again, with what the review has changed. */
export function CreateMultiVersion({ proofingOrderId, raId }: Props) {
  const order = useLoad(postProofingOrderBasicData, { proofingOrderId });
  const types = useLoad(postBasicDataListCondition, { groupCode: 'TemplateType' });
  const methods = useLoad(postBasicDataListCondition, { groupCode: 'ProofingMethod' });
  const radios = useLoad(getCommonEnumByName, { enumName: 'ReEditRadioEnum' });
  const nodes = useLoad(postProofingOrderGetNodes, [proofingOrderId]);
  const needed = together(order, types, methods);
  const wait = { onPress: () => Toast.warn('打样单尚未加载') };
  return (
    <ProofingPage title="创建复版">
      {order.data && needed.data ? (
        <VersionForm
          place={{ proofingOrderId, researchArchiveId: raId }}
          order={order.data}
          types={sortTypes(enabled(types.data))}
          methods={enabled(methods.data)}
          radios={radios}
          nodes={nodes}
        />
      ) : (
        <>
          <WaitingForm proofingOrderId={proofingOrderId} load={needed} />
          <FormFooter minor={{ label: '保存并审核', ...wait }} major={{ label: '保存', ...wait }} />
        </>
      )}
    </ProofingPage>
  );
}
