import { useStore } from 'zustand';

import { useLoad } from '@/utils/useLoad';

import { getUserId } from './getUserId';
import { userStore } from './userStore';

/** The id of the signed-in user, for what depends on who looks. Undefined until it is known. */
export function useUserId(): string | undefined {
  const id = useStore(userStore, ({ baseInfo }) => baseInfo.id);
  useLoad(getUserId, id ? null : 'signed in');
  return id;
}
