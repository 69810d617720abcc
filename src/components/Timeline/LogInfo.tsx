import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TitleBox } from '@/components/Card/TitleBox';
import { EmptyCompact } from '@/components/Empty/Empty';
import { MoreToCome } from '@/components/Empty/MoreToCome';
import { PopUp } from '@/components/Sheet/PopUp';
import { panel, space } from '@/components/theme';
import { postBusinessLogGetBusinessLogPaged } from '@/services/infrastructurecenter/businessLog';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { LogEntries } from './LogEntries';
import { SkuInfoDetail } from './SkuInfoDetail';

type Props = { id?: string; style?: StyleProp<ViewStyle> };

/** The log of one record: its newest entries, and all of them in a sheet. */
export function LogInfo({ id, style }: Props) {
  const [isOpen, setOpen] = useState(false);
  const log = useLoad(
    postBusinessLogGetBusinessLogPaged,
    id ? { relatedId: id, pageIndex: 1, pageSize: 600, sorting: 'operationTime desc' } : null,
    // Every action on the record adds to it.
    { refreshOnReturn: true },
  );
  const isKnown = log.data !== undefined;
  const entries = asList(log.data?.items);
  return (
    <View style={[styles.card, style]}>
      <TitleBox
        title={isKnown ? `日志 (${entries.length})` : '日志'}
        moreText="更多"
        isMore={entries.length > 5}
        onPress={() => setOpen(true)}
      />
      {!isKnown && <MoreToCome load={log} />}
      {isKnown && entries.length === 0 && <EmptyCompact />}
      <LogEntries entries={entries.slice(0, 5)} newest="first" />
      <PopUp title="日志" visible={isOpen} closeModal={setOpen}>
        <SkuInfoDetail data={entries} />
      </PopUp>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...panel,
    marginTop: space.s,
    marginHorizontal: space.m,
    padding: space.m,
    paddingTop: 0,
  },
});
