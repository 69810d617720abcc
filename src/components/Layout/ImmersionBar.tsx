import type { ReactNode } from 'react';

/** Stands around pages that reach under the status bar, and adds nothing: "normal" is the only mode. */
export function ImmersionBar({ children }: { children?: ReactNode; mode?: 'normal' }) {
  return children;
}
