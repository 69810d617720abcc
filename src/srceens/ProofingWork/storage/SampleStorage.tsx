import { Loaded } from '@/components/Empty/Loaded';
import { postProofingOrderBasicData } from '@/services/developecenter/proofingOrder';
import { getAmUserAll } from '@/services/permissioncenter/amUser';
import { postWarehouseArchivesQueryWarehouseArchivesList } from '@/services/warehousecenter/warehouseArchives';
import { useUserId } from '@/store/useUserId';
import { asList } from '@/utils/asList';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { ProofingPage } from '../ProofingPage';
import { toStorageLines } from './inOrder';
import { StorageForm } from './StorageForm';

type Props = { proofingOrderId: string; raId: string };

/** Takes the samples of an order into a warehouse. */
export function SampleStorage({ proofingOrderId, raId }: Props) {
  const userId = useUserId();
  const order = useLoad(postProofingOrderBasicData, { proofingOrderId });
  const users = useLoad(getAmUserAll, {});
  const warehouses = useLoad(postWarehouseArchivesQueryWarehouseArchivesList, {
    hasInvalidData: false,
    hasDisabledData: false,
  });
  return (
    <ProofingPage title="打样入库">
      <Loaded load={together(order, warehouses)}>
        {() => (
          <StorageForm
            place={{ proofingOrderId, researchArchiveId: raId }}
            details={order.data ? toStorageLines(order.data) : []}
            userId={userId}
            users={asList(users.data).filter(({ isEnabled }) => isEnabled)}
            onAskAgain={users.failure ? users.reload : undefined}
            warehouses={asList(warehouses.data)}
          />
        )}
      </Loaded>
    </ProofingPage>
  );
}
