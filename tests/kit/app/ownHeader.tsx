import { useState } from 'react';

import { BaseList } from '@/components/BaseList/BaseList';
import { plainQuery } from '@/components/BaseList/plainQuery';
import type { FilterDefinition } from '@/components/BaseList/query';
import { FilterButton } from '@/components/Filter/FilterButton';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { choicesOf } from '@/components/Status/choicesOf';
import { panel } from '@/components/theme';
import { postProofingOrderPageList } from '@/services/developecenter/proofingOrder';
import type { PagedQuery } from '@/services/types';

import { auditStates, ProofingCard } from '../ProofingCard';

const askPlainly = (query: PagedQuery) => postProofingOrderPageList(plainQuery(query));
const spring = { searchDateStart: '2027-03-01', searchDateEnd: '2027-05-31' };

/** A list below a header of the screen's own, with a filter of its own, that is asked for in plain fields. */
export default function OwnHeader() {
  const [days, setDays] = useState<typeof spring>();
  const [offset, setOffset] = useState(0);
  const filterData: FilterDefinition[] = [
    {
      type: 'select',
      key: 'auditState',
      title: '单据状态',
      showBar: true,
      data: choicesOf(auditStates, [3, 2, 4]),
    },
    {
      type: 'custom',
      showBar: true,
      component: (
        <FilterButton
          text={days ? '春季' : '期望交期'}
          isActive={!!days}
          isOpen={false}
          onPress={() => setDays(spring)}
        />
      ),
    },
  ];
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra={offset > 100 ? '已滚动' : '接单中心'}
      scroll={false}
    >
      <BaseList
        api={askPlainly}
        searchFields={['sampleName']}
        filterData={filterData}
        locationParams={days}
        listRender={{ list: ProofingCard }}
        getScroll={setOffset}
        listStyle={panel}
      />
    </Layout>
  );
}
