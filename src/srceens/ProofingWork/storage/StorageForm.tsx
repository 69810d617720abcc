import { sumBy } from 'es-toolkit';
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { RetryLine } from '@/components/Empty/RetryLine';
import { FormItem } from '@/components/Form/FormItem';
import { color, space, text } from '@/components/theme';
import type { User } from '@/services/permissioncenter/amUser';
import {
  postSampleWarehouseInOutOrderSaveAfterAudit,
  type SampleInOrderRequest,
} from '@/services/warehousecenter/sampleWarehouseInOutOrder';
import {
  getWarehouseArchivesId,
  type Warehouse,
} from '@/services/warehousecenter/warehouseArchives';
import { useLoad } from '@/utils/useLoad';

import { FormBody } from '../FormBody';
import { SaveFooter } from '../SaveFooter';
import { useLateDefaults } from '../useLateDefaults';
import { useRest } from '../useRest';
import {
  locationsOf,
  missingIn,
  orderTypeOptions,
  toInOrder,
  warehouseOptions,
  type StorageLine,
  type StorageValues,
} from './inOrder';
import { StorageLines } from './StorageLines';

type Props = {
  place: Pick<SampleInOrderRequest, 'proofingOrderId' | 'researchArchiveId'>;
  /** The lines at first. */
  details: StorageLine[];
  userId: string | undefined;
  users: User[];
  /** Given when the users could not be loaded. */
  onAskAgain?: () => Promise<void>;
  warehouses: Warehouse[];
};

export function StorageForm({ place, details, userId, users, onAskAgain, warehouses }: Props) {
  const form = useForm<StorageValues>({ defaultValues: { details } });
  const rest = useRest(form);
  useLateDefaults(form, { stakeholderId: userId });
  // The warehouse that was chosen last. Its locations are still offered when the field has been cleared.
  const [warehouseId, setWarehouseId] = useState('');
  const warehouse = useLoad(getWarehouseArchivesId, warehouseId ? { id: warehouseId } : null);
  const locations = locationsOf(warehouse.data);
  const chooseWarehouse = (id: string) => {
    form.setValue('warehouseInId', id);
    setWarehouseId(id);
    if (id === warehouseId && warehouse.failure) void warehouse.reload();
  };

  return (
    <FormProvider {...form}>
      <FormBody isSaving={rest.isSaving}>
        <Card title="基本信息">
          <FormItem
            name="orderType"
            title="单据类型"
            componentType="select"
            options={orderTypeOptions}
            required
            showBorder
          />
          <FormItem
            name="warehouseInId"
            title="入库仓库"
            componentType="select"
            options={warehouseOptions(warehouses)}
            onConfirm={([{ value }]) => chooseWarehouse(String(value))}
            required
            showBorder
          />
          <FormItem
            name="stakeholderId"
            title="干系人"
            componentType="select"
            options={users.map(({ id, nickName }) => ({ value: id, label: nickName }))}
            required
          />
          {onAskAgain && <RetryLine onRetry={onAskAgain} />}
        </Card>
        <StorageLines locations={locations} />
      </FormBody>
      <SaveFooter<StorageValues>
        rest={rest}
        missingIn={missingIn}
        save={(values, isAudit) =>
          postSampleWarehouseInOutOrderSaveAfterAudit(
            toInOrder(values, users, locations, place, isAudit),
          )
        }
      >
        <Total />
      </SaveFooter>
    </FormProvider>
  );
}

/** How many garments go into the warehouse, of how many SKUs. */
function Total() {
  const details = useWatch<StorageValues, 'details'>({ name: 'details' });
  const count = sumBy(details, ({ qty }) => Number(qty) || 0);
  return (
    <View style={styles.total}>
      <Text style={text.note}>
        入库:<Text style={text.strong}>{count}</Text>件
      </Text>
      <View style={styles.line} />
      <Text style={text.note}>{details.length}个SKU</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginRight: 'auto' },
  line: { width: 1, height: 12, backgroundColor: color.faint },
});
