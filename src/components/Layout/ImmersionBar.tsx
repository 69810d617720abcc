import type { ReactNode } from 'react';

/** Stands around pages that reach under the status bar. In mode "normal" the page is all there is. */
export function ImmersionBar({ children }: { children?: ReactNode; mode?: 'normal' }) {
  return children;
}
