import type { ReactNode } from 'react';
import { useFormContext, type FieldValues } from 'react-hook-form';

import { Toast } from '@/components/Toast/Toast';
import { useSubmit } from '@/utils/useSubmit';

import { FormFooter } from './FormFooter';
import type { Rest } from './useRest';

type Props<Values> = {
  rest: Rest;
  /** The first thing that is missing, in the words of a message. */
  missingIn: (values: Values) => string | undefined;
  save: (values: Values, isAudit: boolean) => Promise<unknown>;
  /** Stands before the buttons. */
  children?: ReactNode;
};

/** Saves the form around, or saves and audits it in one step. */
export function SaveFooter<Values extends FieldValues>({
  rest,
  missingIn,
  save,
  children,
}: Props<Values>) {
  const form = useFormContext<Values>();
  const submit = async (isAudit: boolean) => {
    const values = form.getValues();
    const missing = missingIn(values);
    if (missing) {
      Toast.warn(missing);
      return;
    }
    await rest.restAfter(async () => save(values, isAudit));
    Toast.success(isAudit ? '保存并审核成功' : '保存成功');
  };
  const saveOnly = useSubmit(() => submit(false));
  const saveAndAudit = useSubmit(() => submit(true), saveOnly);
  return (
    <FormFooter
      isResting={rest.isResting}
      minor={{ label: '保存并审核', onPress: saveAndAudit }}
      major={{ label: '保存', onPress: saveOnly }}
    >
      {children}
    </FormFooter>
  );
}
