import type { ExpressCompany } from '@/components/Search/companySections';
import type { ScheduledRelease } from '@/services/oms/scheduledRelease';
import { userStore } from '@/store/userStore';

type Stored = Pick<ScheduledRelease, 'expressCompany' | 'expressCode'>;

/**
 * A courier's name may have been chosen, stored before, or found by the tracking number, and the last of
 * these comes without a code. None is better than that of another courier.
 */
export async function codeOfCourier(
  name: string | null | undefined,
  chosen: ExpressCompany | null,
  before: Stored | null,
): Promise<string | undefined> {
  if (!name) return undefined;
  if (chosen?.label === name) return chosen.value;
  if (before?.expressCode && before.expressCompany === name) return before.expressCode;
  await userStore.getState().getExpressCompany({ isQuiet: true }).catch(console.warn);
  const { expressCompanyList } = userStore.getState();
  return expressCompanyList.find(({ label }) => label === name)?.value;
}
