import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';
import { settings } from '@/utils/settings';

/**
 * The address of the platform's reports for the signed-in person. What follows the "#" stays on the phone: it is
 * in no request and in no log of a server. Null if the connection isn't encrypted: such a page gets no token.
 */
export function getReportAddress(): string | null {
  const { reportPage, baseUrl } = settings;
  if (reportPage && !isSafe(reportPage)) return null;
  const { token } = globalStore.getState();
  const system = configStore.getState().getHeaderSystemId('SCM');
  // The sample platform has reports of its own.
  const page = reportPage.replace(/\/$/, '') || `${baseUrl}/report`;
  return `${page}/#/?token=${token}&system=${system}`;
}

const isSafe = (page: string) =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)([:/]|$))/i.test(page);
