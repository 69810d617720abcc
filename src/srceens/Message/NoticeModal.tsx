import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loaded } from '@/components/Empty/Loaded';
import { Html } from '@/components/Html/Html';
import { BackIcon } from '@/components/Layout/BackIcon';
import { PageTitle } from '@/components/Layout/PageTitle';
import { ModalLayer } from '@/components/Sheet/ModalLayer';
import { color, space, text } from '@/components/theme';
import { postNotificationManageFetchReadContent } from '@/services/marketplacecenter/notificationManage';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';
import { useLoad } from '@/utils/useLoad';

/** What a message tells of an announcement. Its text is with the platform. */
export type Announcement = { id: string; title?: string | null; publishDateTime?: string | null };

type Props = { announcement: Announcement | null; onClose: () => void };

/** The reader for announcements, over the whole screen. */
export function NoticeModal({ announcement, onClose }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalLayer
      label="公告详情"
      visible={announcement !== null}
      onClose={onClose}
      contentStyle={[styles.page, { paddingTop: top }]}
    >
      {() => (
        <>
          <View style={styles.header}>
            <BackIcon isClose onPress={onClose} />
            <PageTitle style={styles.heading}>公告详情</PageTitle>
            <View style={styles.side} />
          </View>
          {announcement && <Reader {...announcement} />}
        </>
      )}
    </ModalLayer>
  );
}

function Reader({ id, title, publishDateTime }: Announcement) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const notice = useLoad(postNotificationManageFetchReadContent, id ? { id } : null);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + space.l }]}
    >
      <Text style={styles.title}>{title}</Text>
      <Text style={text.note}>{phoneTime(publishDateTime, DATE_TIME_FORMAT)}</Text>
      <Loaded load={notice}>
        {(record) => <Html html={record?.content} mediaWidth={width - 24} />}
      </Loaded>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
  header: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: space.m },
  heading: { flex: 1, textAlign: 'center' },
  side: { width: 20 },
  content: { gap: space.s, padding: space.m },
  title: { fontSize: 20, lineHeight: 28, color: color.text },
});
