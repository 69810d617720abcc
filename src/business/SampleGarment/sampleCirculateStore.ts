import { router } from 'expo-router';

import type { SampleCirculateRecord } from '@/services/warehousecenter/sampleCirculate';
import { createPersonalStore } from '@/store/personal';

import { ITab, type Tab } from './states';

type SampleCirculateState = {
  /** The tab that the batch form opens: the last one, unless a batch was chosen for another. */
  currentTab: Tab;
  /** Chosen records on their way to the batch form. */
  batch: SampleCirculateRecord[];
};

export const sampleCirculateStore = createPersonalStore<SampleCirculateState>(() => ({
  currentTab: ITab.LEND,
  batch: [],
}));

/** Opens the form for many garments at once, with the chosen records if there are any. */
export function openBatchForm(chosen: Partial<SampleCirculateState> = {}): void {
  sampleCirculateStore.setState({ batch: [], ...chosen });
  const { currentTab: tab } = sampleCirculateStore.getState();
  router.push({ pathname: '/sampleClothes/edit/[id]', params: { id: '0', type: 'add', tab } });
}
