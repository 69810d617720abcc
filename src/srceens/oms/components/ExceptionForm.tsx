import { Fragment } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card/Card';
import { RetryLine } from '@/components/Empty/RetryLine';
import type { UploadedFile } from '@/components/FilePicker/OSSClient';
import { uploaded } from '@/components/FilePicker/uploads';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { BackIcon } from '@/components/Layout/BackIcon';
import { EditorPage } from '@/components/Layout/EditorPage';
import { space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import type { PickedFile } from '@/device/pickers';
import { useFinalSubmit } from '@/utils/useFinalSubmit';

type ExceptionField = FormItemProps & {
  /** What is said when this field is still empty. It has a star then. */
  missing?: string;
};

type Props<Name extends string> = {
  /** From top to bottom, which is also the order in which missing ones are named. */
  fields: readonly (ExceptionField & { name: Name | 'files' })[];
  /**
   * Gets the texts by the names of their fields, and the pictures of the field "files". Returns the way
   * out of the page, unless it leads on by itself.
   */
  onSave: (texts: { [name in Name]?: string }, files: UploadedFile[]) => Promise<unknown>;
  onClose?: () => void;
};

/**
 * The page on which a supplier reports what is wrong:
 *
 * ```tsx
 * const fields = [
 *   { name: 'type', title: '异常类型', componentType: 'select', options, missing: '请添加写异常类型' },
 *   { name: 'files', title: '上传附件', componentType: 'pictures' },
 * ] as const;
 * <ExceptionForm fields={fields} onSave={async ({ type }, files) => …} />
 * ```
 */
export function ExceptionForm<Name extends string>({ fields, onSave, onClose }: Props<Name>) {
  const form = useForm();
  const save = useFinalSubmit(async () => {
    const { files, ...texts } = form.getValues();
    const empty = fields.find(({ name, missing }) => missing && !texts[name]);
    if (empty) return Toast.warn(empty.missing);
    return onSave(
      texts as { [name in Name]?: string },
      await uploaded((files ?? []) as PickedFile[]),
    );
  });
  return (
    <EditorPage title="汇报异常" left={<BackIcon isClose onPress={onClose} />} onSave={save}>
      <FormProvider {...form}>
        <Card renderHeader={null} cardStyle={styles.card}>
          {fields.map(({ missing, load, ...field }, index) => (
            <Fragment key={field.name}>
              <FormItem
                {...field}
                required={missing !== undefined}
                showBorder={index < fields.length - 1}
              />
              {load?.failure && <RetryLine onRetry={load.reload} />}
            </Fragment>
          ))}
        </Card>
      </FormProvider>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  card: { margin: space.m, paddingVertical: 0 },
});
