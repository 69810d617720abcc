import { createContext, lazy, Suspense, use, useEffect, useRef, useState } from 'react';
import { router } from 'expo-router';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { BaseList, type BaseListHandle } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import { enabledStates } from '@/components/Status/enabledStates';
import { color } from '@/components/theme';
import { findPosition, type Position } from '@/device/location';
import { insist } from '@/device/lost';
import {
  postSupplierMobileMapQuerySupplier,
  type SupplierRecord,
} from '@/services/developecenter/supplier';
import type { PagedQuery } from '@/services/types';

import { SupplierListCard } from './SupplierListCard';

const filterData: FilterDefinition[] = [
  {
    type: 'select',
    key: 'supplierOrderByWay',
    title: '默认排序',
    showBar: true,
    isBaseParams: true,
    defaultTitle: '默认排序',
    defaultValue: '0',
    initialValue: '0',
    data: [
      { label: '距离近到远', value: '1' },
      { label: '等级高到低', value: '2' },
    ],
  },
  { type: 'area', title: '所在地', showBar: true },
  {
    type: 'select',
    key: 'status',
    title: '状态',
    showBar: true,
    fieldType: 'integer',
    data: enabledStates.map(({ label, value }) => ({ label, value: String(value) })),
  },
  {
    type: 'select',
    key: 'categoryIdList',
    title: '分类',
    showBar: true,
    baseDataKey: 'SupplierClassification',
  },
  { type: 'multiple', key: 'levelId', title: '供应商等级', baseDataKey: 'SupplierGrade' },
];
const searchFields = ['supplierCode', 'supplierName'];

// The map's own library is loaded with it.
const SupplierMapView = lazy(() => insist(() => import('./SupplierMapView')));

const PhonePosition = createContext<Position | null>(null);

function SupplierMap({ mapItem }: { mapItem: SupplierRecord[] }) {
  const position = use(PhonePosition);
  return (
    <Suspense
      fallback={<ActivityIndicator color={color.primary} size="large" style={styles.wait} />}
    >
      <SupplierMapView key={String(position !== null)} mapItem={mapItem} position={position} />
    </Suspense>
  );
}

const listRender = { list: SupplierListCard, map: SupplierMap };

const goDetail = ({ id }: SupplierRecord) =>
  router.push({ pathname: '/supplier/detail/[id]', params: { id } });

/** The brand's suppliers, in a list or on a map, with their distance once the phone knows where it is. */
export function Supplier() {
  const list = useRef<BaseListHandle<SupplierRecord>>(null);
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => {
    void findPosition().then(setPosition);
  }, []);
  // The rows stay until those with distances are there.
  useEffect(() => {
    if (position) void list.current?.refresh();
  }, [position]);
  return (
    <PhonePosition value={position}>
      <BaseList
        ref={list}
        title="供应商档案"
        api={(query: PagedQuery) => postSupplierMobileMapQuerySupplier({ ...query, ...position })}
        searchFields={searchFields}
        filterData={filterData}
        listRender={listRender}
        hasButtons
        refreshOnReturn={false}
        listPressFn={goDetail}
      />
    </PhonePosition>
  );
}

const styles = StyleSheet.create({ wait: { flex: 1 } });
