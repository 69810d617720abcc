import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { isShown: boolean };

/** Stands around a page. In a browser it takes care of the focus, which phones do by themselves. */
export function PageScope({ isShown: _isShown, ...view }: Props) {
  return <View {...view} />;
}

/** Tells the page around it what it is called. */
export function usePageName(_name: string | undefined): void {}

/** Stands around what lies above a page and has a name of its own. */
export const AbovePage = ({ children }: { children: ReactNode }) => children;
