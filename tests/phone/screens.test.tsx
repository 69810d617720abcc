import { setTimeout as delay } from 'node:timers/promises';

import { act, screen } from '@testing-library/react-native';
import type { Href } from 'expo-router';
import { Platform, StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { accounts, tokenOf } from '../../gateway/data/people';
import { screens } from '../screens';
import { startApp } from './app';

// Every screen is compiled when it first opens.
jest.setTimeout(1_200_000);

type Drawn = ReactTestRendererJSON | string;

const textOf = (part: Drawn): string =>
  typeof part === 'string'
    ? // Icons are letters of a font of their own.
      part.replace(/[\uE000-\uF8FF]/g, '')
    : part.props['aria-label'] ||
      part.props.accessibilityLabel ||
      (part.children ?? []).map(textOf).join('');

/**
 * Faults that a browser doesn't mind. On a phone, a text outside of a `Text` ends the app, and a screen reader
 * needs a name for each control. On an iPhone it reaches no control within another one, unless that offers it as an
 * action.
 */
function faultsIn(part: Drawn, parent = '', whole?: ReactTestRendererJSON['props']): string[] {
  if (typeof part === 'string') {
    return /Text/.test(parent) ? [] : [`"${part}" stands in no Text but in ${parent}`];
  }
  const { type, props, children } = part;
  if (props.accessibilityElementsHidden || props['aria-hidden']) return [];
  const isControl = type === 'TextInput' || (props.accessible && props.onClick);
  const name = textOf(part);
  const isNamed = name !== '' || props.accessibilityLabelledBy;
  const actions: { label?: string }[] = whole?.accessibilityActions ?? [];
  const isHeard = !whole || actions.some(({ label }) => label && name.includes(label));
  const { flex, flexBasis } = StyleSheet.flatten(props.style) ?? {};
  return [
    // Beside `flex`, a phone takes 0 for 'auto': a button would have no width.
    ...(flex && flexBasis === 'auto' ? [`"${name}" has a flexBasis beside flex`] : []),
    ...(isControl && !isNamed ? [`A ${props.role ?? type} has no name`] : []),
    ...(isControl && !isHeard ? [`"${name}" can't be reached in ${whole.role}`] : []),
    ...(children ?? []).flatMap((child) =>
      faultsIn(child, type, isControl && Platform.OS === 'ios' ? props : whole),
    ),
  ];
}

const hasField = (part: Drawn): boolean =>
  typeof part !== 'string' && (part.type === 'TextInput' || !!part.children?.some(hasField));

/** What needs a second tap beside a field: a scroll view keeps the first one, to close the keyboard. */
function slowIn(part: Drawn, isKept = false): string[] {
  if (typeof part === 'string' || part.props['aria-hidden']) return [];
  const { type, props, children } = part;
  if (isKept && props.accessible && props.onClick) return [`"${textOf(part)}" takes two taps`];
  const keepsTaps = /ScrollView/.test(type) && !props.keyboardShouldPersistTaps;
  return (children ?? []).flatMap((child) => slowIn(child, isKept || keepsTaps));
}

test('every screen is drawn on a phone', async () => {
  const { platform, router, open } = await startApp();
  const { globalStore } = await import('@/store/globalStore');
  const failures = jest.spyOn(console, 'error').mockImplementation();
  // Nobody has allowed the app to know where it is.
  jest.spyOn(console, 'warn').mockImplementation();
  const faults: Record<string, unknown[]> = {};
  /** Resolves when nothing more has been asked for a moment. */
  const settle = async () => {
    for (let asked = -1; asked !== platform.received.length; await delay(200)) {
      asked = platform.received.length;
    }
  };
  for (const [userName, addresses] of Object.entries(screens)) {
    const { userIds } = accounts().find((account) => account.userName === userName)!;
    globalStore.setState({ token: '' });
    globalStore.setState({ token: tokenOf(userIds[0]), isAgree: true, isAgreeShowed: true });
    open();
    await settle();
    for (const address of addresses) {
      act(() => router.replace(address as Href));
      await settle();
      const parts = [screen.toJSON() ?? []].flat();
      const found = [...new Set(parts.flatMap((part) => faultsIn(part))), ...failures.mock.calls];
      if (/^$|加载失败|页面飞走了/.test(parts.map(textOf).join(''))) found.push('It is broken');
      if (parts.some(hasField)) found.push(...parts.flatMap((part) => slowIn(part)));
      if (found.length > 0) faults[address] = found;
      failures.mockClear();
    }
    screen.unmount();
  }
  await platform.close();
  expect(faults).toEqual({});
});
