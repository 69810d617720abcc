import { View } from 'react-native';

import { StatusTag } from '@/components/Status/StatusTag';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';

type Props = { value: unknown; options: readonly StatusOption<number>[] };

/** The state of a record, as a plain tag if `options` have no icons. A state that isn't among them isn't drawn. */
export function KnownState({ value, options }: Props) {
  const state = options.find((option) => option.value === Number(value));
  if (!state) return null;
  return (
    <View>{state.icon ? <StatusWrapper.Item {...state} /> : <StatusTag.Item {...state} />}</View>
  );
}
