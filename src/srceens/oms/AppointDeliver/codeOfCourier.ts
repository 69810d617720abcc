import type { ScheduledRelease } from '@/services/oms/scheduledRelease';
import { userStore } from '@/store/userStore';

type Stored = Pick<ScheduledRelease, 'expressCompany' | 'expressCode'>;

/**
 * The form holds a courier's name only, whether chosen, stored before, or found by the tracking number. Where
 * no code is known for it, none is sent: the one from before may be another courier's.
 */
export async function codeOfCourier(
  name: string | null | undefined,
  before: Stored | null,
): Promise<string | undefined> {
  if (!name) return undefined;
  if (before?.expressCode && before.expressCompany === name) return before.expressCode;
  await userStore.getState().getExpressCompany({ isQuiet: true }).catch(console.warn);
  const { expressCompanyList } = userStore.getState();
  return expressCompanyList.find(({ label }) => label === name)?.value;
}
