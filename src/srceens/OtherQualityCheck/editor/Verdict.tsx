import { FormItem } from '@/components/Form/FormItem';

const outcomes = {
  rightLabel: [
    { label: '合格', value: true },
    { label: '不合格', value: false },
  ],
};

type Props = {
  name: string;
  title?: string;
  /** Names the switch where its title stands elsewhere. */
  label?: string;
  showBorder?: boolean;
};

/** Whether something is qualified. */
export function Verdict({ label, ...row }: Props) {
  return (
    <FormItem
      {...row}
      componentType="switch"
      switchComponents={outcomes}
      componentProps={label ? { 'aria-label': label } : undefined}
    />
  );
}
