import { useFormContext } from 'react-hook-form';

import { FormItem } from '@/components/Form/FormItem';
import type { PickerOption } from '@/components/Picker/options';

type Source = PickerOption['value'];

type Props<Reply> = {
  options: PickerOption[];
  /** Asks how many pieces the source knows of for the node. */
  load: (nodeId: string, source: Source) => Promise<Reply>;
  /** Writes them into the form. */
  onLoad: (reply: Reply) => void;
};

/**
 * The row "数据来源", which fills in the quantities of a report. In the form around it, `nodeId` is the
 * node that is reported on and `source` what was chosen here: a reply counts only while both stay.
 */
export function DataSource<Reply>({ options, load, onLoad }: Props<Reply>) {
  const { getValues, setValue } = useFormContext<{ nodeId?: string; source?: Source }>();
  const choose = async (source: Source) => {
    setValue('source', source);
    const nodeId = getValues('nodeId');
    if (!nodeId) return;
    const reply = await load(nodeId, source);
    const now = getValues();
    if (now.nodeId === nodeId && now.source === source) onLoad(reply);
  };
  return (
    <FormItem
      name="source"
      title="数据来源"
      componentType="select"
      options={options}
      onConfirm={([{ value }]) => choose(value)}
      showBorder
    />
  );
}
