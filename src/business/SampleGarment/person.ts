import type { SamplePersonKind } from '@/services/warehousecenter/sampleCirculate';
import { getUserId } from '@/store/getUserId';
import { userStore } from '@/store/userStore';

/** Somebody who has, gives back or gets sample garments. */
export type GarmentPerson = { id: string; name: string; kind: SamplePersonKind };

/** The signed-in user, who is one of the staff. */
export async function getOwnPerson(): Promise<GarmentPerson> {
  const id = await getUserId();
  return { id, name: userStore.getState().baseInfo.nickName ?? '', kind: 1 };
}

/** The signed-in user as the next person to have a garment. Rejects if they have it already. */
export async function getNextHolder(garment: { lengUserId?: string | null }) {
  const person = await getOwnPerson();
  if (person.id === garment.lengUserId) throw '借出人是自己，无需转借';
  return person;
}
