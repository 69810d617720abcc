import { View } from 'react-native';

import { StatusTag } from '@/components/Status/StatusTag';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';

type Props = { value: unknown; options: readonly StatusOption<number>[] };

/** The state of a record, as a tag where its table has no glyphs. One that isn't in the table shows none. */
export function KnownState({ value, options }: Props) {
  const state = options.find((option) => option.value === Number(value));
  if (!state) return null;
  return (
    <View>{state.icon ? <StatusWrapper.Item {...state} /> : <StatusTag.Item {...state} />}</View>
  );
}
