import { ActivityIndicator, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { LoadFailed } from '@/components/Empty/LoadFailed';
import { Html } from '@/components/Html/Html';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, space, text } from '@/components/theme';
import { postNotificationManageFetchReadContent } from '@/services/marketplacecenter/notificationManage';
import { useLoad } from '@/utils/useLoad';

import { NoticeFacts } from './NoticeFacts';

/** One notice to read. The platform counts it as read when it sends it. */
export function NoticeDetail({ id }: { id?: string }) {
  const { width } = useWindowDimensions();
  const { data, isLoading, failure, reload } = useLoad(
    postNotificationManageFetchReadContent,
    id ? { id } : null,
  );
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="公告详情">
      {isLoading && <ActivityIndicator color={color.primary} />}
      {failure && !isLoading && <LoadFailed onRetry={reload} />}
      {data && (
        <View style={styles.notice}>
          <Text numberOfLines={2} style={text.title}>
            {data.title}
          </Text>
          <NoticeFacts notice={data} typeName={data.typeName} />
          <Html html={data.content} mediaWidth={width - 24} />
        </View>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  notice: { gap: space.m, paddingHorizontal: space.m, paddingBottom: space.xl },
});
