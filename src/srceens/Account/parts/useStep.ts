import { useImperativeHandle, useState, type Ref } from 'react';

/** What the owner of a step calls. */
export type StepHandle = { show: () => void; hide: () => void };

/** A step is hidden until its owner shows it. */
export function useStep(ref: Ref<StepHandle>) {
  const [isShown, setShown] = useState(false);
  const hide = () => setShown(false);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide }));
  return { isShown, hide };
}
