import type { ReactNode } from 'react';

import { FullPage } from '@/components/Layout/FullPage';
import { Toast } from '@/components/Toast/Toast';
import type { ApiResponse } from '@/utils/request';
import { useHasLeft } from '@/utils/useHasLeft';
import { useSubmit } from '@/utils/useSubmit';

type Props = {
  title: string;
  close: () => void;
  /** Tells what is still to be filled in, or nothing. */
  check: () => string | undefined;
  save: () => Promise<ApiResponse>;
  children: ReactNode;
};

/** A form that closes once it is saved. */
export function SavePage({ title, close, check, save, children }: Props) {
  const hasLeft = useHasLeft();
  const submit = useSubmit(async () => {
    const missing = check();
    if (missing) {
      Toast.warn(missing);
      return;
    }
    // A save is answered without data, and only such an answer has a code.
    const { code } = await save();
    if (code !== 200) return;
    Toast.success(`${title}成功！`);
    // The page may have been left meanwhile, and opened again for something else.
    if (!hasLeft.current) close();
  });
  return (
    <FullPage title={title} onBack={close} action="提交" icon="chucun" onAction={submit}>
      {children}
    </FullPage>
  );
}
