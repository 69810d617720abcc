import { getVersion } from '@/utils/version';

import type * as phone from './errorReports';
import { withoutSecrets } from './withoutSecrets';

let target: string | undefined;

/** What the browser sends is small enough to be written by hand: one event in an envelope. */
export const startErrorReports: typeof phone.startErrorReports = (dsn) => {
  const { origin, username, pathname } = new URL(dsn);
  const [, path, project] = /^(.*)\/(.+)$/.exec(pathname) ?? [];
  target = `${origin}${path}/api/${project}/envelope/?sentry_key=${username}&sentry_version=7`;
};

export const sendReport: typeof phone.sendReport = async (message, extra) => {
  if (!target) return;
  const event = {
    event_id: Array.from(crypto.getRandomValues(new Uint8Array(16)), toHex).join(''),
    timestamp: Date.now() / 1000,
    platform: 'javascript',
    level: 'error',
    release: getVersion(),
    message,
    extra: withoutSecrets(extra),
  };
  const body = [{ event_id: event.event_id }, { type: 'event' }, event];
  await fetch(target, {
    method: 'POST',
    body: body.map((line) => JSON.stringify(line)).join('\n'),
  });
};

const toHex = (byte: number) => byte.toString(16).padStart(2, '0');
