import { useLayoutEffect } from 'react';
import { createStore } from 'zustand/vanilla';

import { sendReport, startErrorReports } from '@/device/errorReports';
import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';

import { settings } from './settings';

export const sentryStartStore = createStore(() => ({ isSentryStart: false }));

/** Nothing is reported before the user has accepted the agreement; from then on the run reports. */
export function SentryStart(): void {
  if (!globalStore.getState().isAgree || sentryStartStore.getState().isSentryStart) return;
  sentryAction(configStore.getState().projectConfig.environmentType);
  sentryStartStore.setState({ isSentryStart: true });
}

export function sentryAction(environment: string): void {
  const addresses: Partial<Record<string, string>> = settings.errorReports;
  const dsn = addresses[environment] ?? settings.errorReports.test;
  if (dsn) startErrorReports(dsn);
}

/** For the screen with the tick: reporting starts the moment it is set. */
export function useIsAgreeChange(isAgree: boolean): void {
  useLayoutEffect(() => {
    if (isAgree) SentryStart();
  }, [isAgree]);
}

export function report(message: string, extra: Record<string, unknown> = {}): void {
  if (!sentryStartStore.getState().isSentryStart) return;
  sendReport(message, extra).catch(console.warn);
}
