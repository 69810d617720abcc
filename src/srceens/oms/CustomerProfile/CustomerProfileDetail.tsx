import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { loadProfile } from './loadProfile';
import { ProfileTabs } from './ProfileTabs';

/** A customer in the supplier's books, to be read, changed or added. */
export function CustomerProfileDetail() {
  const { id, type, tab } = useRouteTexts<'id' | 'type' | 'tab'>();
  const isRead = type === 'detail';
  const load = useLoad(loadProfile, id || null, { refreshOnReturn: isRead });
  // Nothing can be typed, and so nothing saved, before the stored profile is there.
  if (id && !load.data) {
    return (
      <Layout leftExtra={<BackIcon />} centerExtra="客户档案" scroll={false}>
        <Loaded load={load}>{() => <Empty />}</Loaded>
      </Layout>
    );
  }
  return (
    <ProfileTabs
      key={`${id} ${type}`}
      stored={id && load.data ? { ...load.data, id } : null}
      isRead={isRead}
      openTab={tab}
    />
  );
}
