import { FormItem } from '@/components/Form/FormItem';

/** What every report on a node ends with. */
export function ReportEnd({ hasTime }: { hasTime: boolean }) {
  return (
    <>
      {hasTime && (
        <FormItem
          name="reportTime"
          title="汇报时间"
          componentType="picker"
          showTime
          required
          showBorder
        />
      )}
      <FormItem name="isCompleted" title="是否完成" componentType="switch" showBorder />
      <FormItem name="remark" title="备注" componentType="input" />
    </>
  );
}
