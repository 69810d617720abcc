import { StyleSheet, Text } from 'react-native';

import type { MultipleFilter, SelectFilter } from '@/components/BaseList/query';
import { MoreToCome } from '@/components/Empty/MoreToCome';
import { text } from '@/components/theme';
import { useLoad } from '@/utils/useLoad';

import { loadGroups } from './options';

type Props = { filter: SelectFilter | MultipleFilter };

/** Stands in for options that aren't there yet. Basic data that haven't come with the screen are asked for. */
export function MissingOptions({ filter }: Props) {
  const group = useLoad(loadGroups, filter.load ? null : [filter.baseDataKey ?? '']);
  const load = filter.load ?? group;
  if (load.isLoading || load.failure) return <MoreToCome load={load} />;
  return <Text style={styles.line}>暂无数据</Text>;
}

const styles = StyleSheet.create({
  line: { ...text.muted, height: 48, lineHeight: 48, textAlign: 'center' },
});
