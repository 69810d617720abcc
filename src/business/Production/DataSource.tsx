import { useFormContext } from 'react-hook-form';

import { FormItem } from '@/components/Form/FormItem';
import type { PickerOption } from '@/components/Picker/options';

import { fillFrom, type LoadFigures, type Sourced } from './filling';

type Props = { options: PickerOption[]; load: LoadFigures };

/** The row "数据来源", which fills in the quantities of a report. */
export function DataSource({ options, load }: Props) {
  const form = useFormContext<Sourced>();
  return (
    <FormItem
      name="source"
      title="数据来源"
      componentType="select"
      options={options}
      onConfirm={([{ value }]) => fillFrom(value, form, load)}
      showBorder
    />
  );
}
