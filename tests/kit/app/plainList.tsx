import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';

import {
  postProofingOrderPageList,
  type ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';
import { dataOf } from '@/utils/request';

import { ProofingCard } from '../ProofingCard';

/** The least that the list of proofing orders can cost: the same rows without the frame. */
export default function PlainList() {
  const [rows, setRows] = useState<ProofingOrderListItem[]>([]);
  useEffect(() => {
    const all = { pageIndex: 1, pageSize: 5000, sorting: 'creationTime desc' };
    void postProofingOrderPageList(all).then((page) => setRows(dataOf(page)?.items ?? []));
  }, []);
  return (
    <FlatList
      testID="list"
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ProofingCard listItem={item} />}
    />
  );
}
