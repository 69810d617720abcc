import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { Icon } from '@/components/Icon/Icon';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import { color, space, text } from '@/components/theme';
import type { SamplePlace } from '@/services/warehousecenter/sampleCirculate';
import {
  getWarehouseArchivesId,
  postWarehouseArchivesQueryWarehouseArchivesList,
  type Warehouse,
  type WarehouseDetail,
} from '@/services/warehousecenter/warehouseArchives';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { useLoad } from '@/utils/useLoad';
import { sideBySide, useSubmit } from '@/utils/useSubmit';

type Take = (place: SamplePlace) => unknown;

export type ReturnLocationModalHandle = {
  /** Asks for a place. `onChoose` isn't called when the sheet is closed without a choice. */
  open: (onChoose: Take) => void;
};

/** Where a garment goes when it comes back: a warehouse for samples, and a location in it if it has any. */
export function ReturnLocationModal({ ref }: { ref: Ref<ReturnLocationModalHandle> }) {
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  const [warehouse, setWarehouse] = useState<WarehouseDetail>();
  const take = useRef<Take>(undefined);
  /** The id of the warehouse that is being loaded. The reply is dropped once another is tapped or the sheet closes. */
  const asked = useRef('');

  const close = () => {
    asked.current = '';
    setOpen(false);
  };
  useImperativeHandle(ref, () => ({
    open: (onChoose) => {
      take.current = onChoose;
      setOpen(true);
    },
  }));
  const answer = (place: SamplePlace) => {
    close();
    take.current?.(place);
  };

  const enter = useSubmit(async ({ id, name }: Warehouse) => {
    // Another tap on the same warehouse doesn't look it up anew.
    if (asked.current === id) return;
    asked.current = id;
    let isAwaited = false;
    const reply = await getWarehouseArchivesId({ id }).finally(() => {
      isAwaited = asked.current === id;
      if (isAwaited) asked.current = '';
    });
    if (!isAwaited) return;
    const detail = dataOf(reply);
    if (asList(detail?.locations).length === 0) {
      answer({ warehouseId: id, warehouseName: name, location: null });
      return;
    }
    setWarehouse({ ...detail!, id, name });
    setIndex(1);
  }, sideBySide);

  const tabs = [
    { key: 'warehouse', title: warehouse?.name ?? '选择仓库' },
    { key: 'location', title: '选择货位' },
  ];
  return (
    <FixedHeightPopUp title="更换归还仓位" visible={isOpen} closeModal={close}>
      <CustomTabView
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        renderTabBar={({ jumpTo }) => <Tabs data={tabs} activeIndex={index} onPress={jumpTo} />}
        renderScene={({ route }) =>
          route.key === 'warehouse' ? (
            <Warehouses isBusy={enter.isRunning} onPress={enter} />
          ) : (
            <Names
              rows={asList(warehouse?.locations)}
              onPress={({ name }) =>
                answer({
                  warehouseId: warehouse!.id,
                  warehouseName: warehouse!.name,
                  location: name,
                })
              }
            />
          )
        }
      />
    </FixedHeightPopUp>
  );
}

type WarehousesProps = { isBusy: boolean; onPress: (warehouse: Warehouse) => void };

function Warehouses({ isBusy, onPress }: WarehousesProps) {
  const load = useLoad(postWarehouseArchivesQueryWarehouseArchivesList, { hasDisabledData: false });
  return (
    <Loaded load={load}>
      {(warehouses) => (
        <>
          <Names
            rows={asList(warehouses).filter(({ warehouseAttribute }) => warehouseAttribute === 1)}
            onPress={onPress}
          />
          {isBusy && <ActivityIndicator color={color.primary} style={styles.waiting} />}
        </>
      )}
    </Loaded>
  );
}

type NamesProps<Row> = { rows: Row[]; onPress: (row: Row) => void };

function Names<Row extends { id: string; name: string }>({ rows, onPress }: NamesProps<Row>) {
  if (rows.length === 0) return <Empty />;
  return (
    <ScrollView>
      {rows.map((row) => (
        <Pressable key={row.id} role="button" onPress={() => onPress(row)} style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {row.name}
          </Text>
          <Icon name="youlayou" size={16} color={color.secondary} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 48,
    marginHorizontal: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  name: { ...text.body, flex: 1 },
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
