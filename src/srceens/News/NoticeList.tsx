import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { usePaging } from '@/components/BaseList/usePaging';
import { VirtualList } from '@/components/BaseList/VirtualList';
import { Empty } from '@/components/Empty/Empty';
import { LoadFailed } from '@/components/Empty/LoadFailed';
import { RetryLine } from '@/components/Empty/RetryLine';
import { color, space } from '@/components/theme';
import {
  postNotificationManageQuery,
  type NoticeItem,
} from '@/services/marketplacecenter/notificationManage';

import { NoticeCard } from './NoticeCard';

const published = 3;
const open = (id: string) => router.push({ pathname: '/menu/noticedetail', params: { id } });

type Props = {
  /** The id of a type, or "all". */
  type: string;
  isActive: boolean;
};

/** The notices of one tab, loaded anew whenever the user comes to it. */
export function NoticeList({ type, isActive }: Props) {
  const isAll = type === 'all';
  // The first tab begins with a short page, which is there sooner.
  const paging = usePaging<NoticeItem>({ pageSize: 20, firstPageSize: isAll ? 10 : 20 });
  const { rows, status, loadMore } = paging;

  const isShown = useIsFocused() && isActive;
  const load = useEffectEvent(() => {
    const typeId = isAll ? undefined : type;
    paging
      .load((page) => postNotificationManageQuery({ ...page, status: published, typeId }), {
        keepRows: true,
      })
      // The list says it where rows are missing.
      .catch(() => {});
  });
  useEffect(() => {
    if (isShown) load();
  }, [isShown]);

  return (
    <View style={styles.list}>
      {rows.length > 0 && (
        <VirtualList
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <NoticeCard notice={item} showType={isAll} onPress={() => open(item.id)} />
          )}
          onEndReached={loadMore}
          ListFooterComponent={status === 'failed' ? <RetryLine onRetry={loadMore} /> : null}
          contentContainerStyle={styles.content}
        />
      )}
      {rows.length === 0 && status === 'idle' && <Empty />}
      {rows.length === 0 && status === 'failed' && <LoadFailed onRetry={loadMore} />}
      {(status === 'loading' || status === 'loadingMore') && (
        <ActivityIndicator size="large" color={color.primary} style={styles.loading} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, marginHorizontal: space.m },
  content: { gap: space.m, paddingBottom: space.m },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
