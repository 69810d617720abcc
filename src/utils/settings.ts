/**
 * What differs from build to build. Every value comes from the build's environment; without one the
 * app talks to the sample platform that `npm start` runs. Expo writes `process.env.EXPO_PUBLIC_…`
 * into the bundle only where it stands literally, so each name is spelled out.
 */
const baseUrl = process.env.EXPO_PUBLIC_BASE_URL ?? '';

export const settings = {
  /** The gateway that every request path is appended to. In the browser it is the page's own origin. */
  baseUrl,
  environmentType: process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'prod',
  signIn: {
    productId: process.env.EXPO_PUBLIC_PRODUCT_ID ?? '00000000-0000-0000-0000-000000000000',
    clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'mobilescm',
    clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? '',
  },
  /** One error-report project per environment; without an address nothing is reported. */
  errorReports: {
    dev: process.env.EXPO_PUBLIC_SENTRY_DSN_DEV ?? '',
    test: process.env.EXPO_PUBLIC_SENTRY_DSN_TEST ?? '',
    pre: process.env.EXPO_PUBLIC_SENTRY_DSN_PRE ?? '',
    prod: process.env.EXPO_PUBLIC_SENTRY_DSN_PROD ?? '',
  },
  pushKey: process.env.EXPO_PUBLIC_PUSH_KEY ?? '',
  storageRegion: process.env.EXPO_PUBLIC_STORAGE_REGION ?? 'cn-hangzhou',
  /** The sample platform stores objects too. Set it to the empty text for the region's own service. */
  storageUrl: process.env.EXPO_PUBLIC_STORAGE_URL ?? `${baseUrl}/oss`,
  /** Where an outdated app finds its successor. */
  appStorePage: process.env.EXPO_PUBLIC_APP_STORE_PAGE ?? '',
  packageDownload: process.env.EXPO_PUBLIC_PACKAGE_DOWNLOAD ?? '',
  /** Invites suppliers on the pages under /oms/guide. */
  invitingBrand: process.env.EXPO_PUBLIC_INVITING_BRAND ?? 'Varnelo未来',
  /** The name under which outside map apps know this one. */
  mapSource: process.env.EXPO_PUBLIC_MAP_SOURCE ?? 'supplychain',
  reportPage: process.env.EXPO_PUBLIC_REPORT_PAGE ?? '',
};
