import { Text } from 'react-native';

import { useUserId } from '@/components/Avatar/useUserId';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';
import { postProofingOrderBasicData } from '@/services/developecenter/proofingOrder';
import { getAmUserAll } from '@/services/permissioncenter/amUser';
import { postWarehouseArchivesQueryWarehouseArchivesList } from '@/services/warehousecenter/warehouseArchives';
import { useLoad } from '@/utils/useLoad';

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
    <Layout
      scroll={false}
      leftExtra={<BackIcon />}
      centerExtra={
        <Text role="heading" style={text.title}>
          打样入库
        </Text>
      }
    >
      <Loaded load={order}>
        {(record) => (
          <StorageForm
            place={{ proofingOrderId, researchArchiveId: raId }}
            details={record ? toStorageLines(record) : []}
            userId={userId}
            users={(users.data ?? []).filter(({ isEnabled }) => isEnabled)}
            warehouses={warehouses.data ?? []}
          />
        )}
      </Loaded>
    </Layout>
  );
}
