import { withoutSecrets } from './withoutSecrets';

type Client = typeof import('@sentry/react-native');

let client: Promise<Client> | undefined;

/** The library is large, so it is loaded only here: without an address for reports, a build never needs it. */
export function startErrorReports(dsn: string): void {
  client = import('@sentry/react-native').then((sentry) => {
    const options: Parameters<Client['init']>[0] & Record<string, unknown> = {
      dsn,
      tracesSampleRate: 1,
      // Requests to the platform stay as they are.
      tracePropagationTargets: [],
      beforeSend: withoutSecrets,
      beforeSendTransaction: withoutSecrets,
      // The trail of requests and console lines that leads to an error holds too much.
      beforeBreadcrumb: () => null,
      enableNetworkBreadcrumbs: false,
      enableNetworkTracking: false,
    };
    sentry.init(options);
    return sentry;
  });
}

export async function sendReport(message: string, extra: Record<string, unknown>): Promise<void> {
  (await client)?.captureMessage(message, { level: 'error', extra: withoutSecrets(extra) });
}
