import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { isShown: boolean };

/** Stands around a page. A phone knows by itself where somebody was, and that a page is new. */
export function PageScope({ isShown: _isShown, ...view }: Props) {
  return <View {...view} />;
}

/** Tells the page around it what it is called. */
export function usePageName(_name: string | undefined): void {}

/** Stands around what lies above a page and has a name of its own. */
export const AbovePage = ({ children }: { children: ReactNode }) => children;
