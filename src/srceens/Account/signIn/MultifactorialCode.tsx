import { useImperativeHandle, useState, type Ref } from 'react';

import { CodeField } from '../parts/CodeField';
import { StepOverlay } from '../parts/StepPage';
import type { StepHandle } from '../parts/useStep';

type Props = {
  ref: Ref<StepHandle>;
  /** Gets every six digits that are typed. */
  onOk: (code: string) => unknown;
};

/** The step for those who have switched on a second factor. It keeps the digits when its arrow closes it. */
export function MultifactorialCode({ ref, onOk }: Props) {
  const [isShown, setShown] = useState(false);
  const [code, setCode] = useState('');
  const hide = () => {
    setShown(false);
    setCode('');
  };
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide }));

  if (!isShown) return null;
  return (
    <StepOverlay
      picture={require('../../../../assets/login/icon_mul_auth_code.png')}
      title="你已开启多因子认证，请输入6位数字校验码"
      onBack={() => setShown(false)}
    >
      <CodeField value={code} onChange={setCode} onComplete={onOk} />
    </StepOverlay>
  );
}
