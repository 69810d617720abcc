import { createContext, use, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { withoutFrame } from '@/components/theme';

import type * as phone from './page';

type Page = { name: string; lastFocus?: HTMLElement };

const PageContext = createContext<Page | null>(null);

const appName = document.title;
let shown: Page | undefined;

/**
 * The page gets the focus when it opens, so that a screen reader tells its name, and gets it back where it
 * was when another page covered it.
 */
export const PageScope: typeof phone.PageScope = ({ isShown, style, ...view }) => {
  const frame = useRef<View>(null);
  const [page] = useState<Page>({ name: appName });
  useLayoutEffect(
    () => (isShown ? show(page, frame.current as unknown as HTMLElement) : undefined),
    [isShown, page],
  );
  return (
    <PageContext value={page}>
      <View ref={frame} role="group" tabIndex={-1} {...view} style={[withoutFrame, style]} />
    </PageContext>
  );
};

export const usePageName: typeof phone.usePageName = (name) => {
  const page = use(PageContext);
  useLayoutEffect(() => {
    if (page && name) call(page, name);
  }, [page, name]);
};

export const AbovePage: typeof phone.AbovePage = ({ children }) => (
  <PageContext value={null}>{children}</PageContext>
);

function call(page: Page, name: string) {
  page.name = name;
  if (page === shown) document.title = name;
}

function show(page: Page, element: HTMLElement) {
  // The first page needs no focus: screen readers announce a page that the browser has just loaded.
  const isFirst = !shown;
  shown = page;
  document.title = page.name;
  const hasFocus = () => element.contains(document.activeElement);
  // Once the page is drawn: before, the browser would have to lay it out twice.
  const timer = setTimeout(() => {
    if (isFirst || hasFocus()) return;
    element.setAttribute('aria-label', page.name);
    page.lastFocus?.focus({ preventScroll: true });
    if (!hasFocus()) element.focus({ preventScroll: true });
  }, 50);
  return () => {
    clearTimeout(timer);
    page.lastFocus = hasFocus() ? (document.activeElement as HTMLElement) : undefined;
  };
}
