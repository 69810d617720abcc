import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useStore } from 'zustand';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Loaded } from '@/components/Empty/Loaded';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';
import { goBack } from '@/utils/goBack';
import { useLoad } from '@/utils/useLoad';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

import { noticeStore } from './noticeStore';
import { SortNotice, type Columns } from './SortNotice';

const loadTypes = () => noticeStore.getState().initMenuList();

/** Where the user chooses the tabs of the news and their order. */
export function NoticeMenu() {
  const types = useStore(noticeStore, ({ menuList }) => menuList);
  // The news have loaded them, unless the page was opened by its address.
  const load = useLoad(loadTypes, types.length === 0 ? 'types' : null);
  const [changed, setChanged] = useState<Columns | null>(null);
  const columns = changed ?? {
    added: types.filter(({ show }) => show),
    others: types.filter(({ show }) => !show),
  };
  const save = useFinalSubmit(async () => {
    await noticeStore.getState().saveNoticeSetting(columns.added.map(({ typeId }) => typeId));
    return goBack;
  });
  // Saved before the types are there, an empty choice would hide them all.
  const isReady = types.length > 0;
  return (
    <Layout
      leftExtra={
        <Text role="button" onPress={goBack} style={styles.cancel}>
          取消
        </Text>
      }
      leftStyle={styles.side}
      centerExtra="栏目管理"
      rightExtra={
        <ButtonWrapper
          type={isReady ? 'primary' : 'disabled'}
          onPress={isReady ? () => void save() : undefined}
        >
          保存
        </ButtonWrapper>
      }
      rightStyle={styles.side}
      scroll={false}
    >
      <Loaded load={load}>{() => <SortNotice columns={columns} onChange={setChanged} />}</Loaded>
    </Layout>
  );
}

const styles = StyleSheet.create({
  side: { width: 64 },
  cancel: { ...text.muted, lineHeight: 44, paddingRight: 20 },
});
