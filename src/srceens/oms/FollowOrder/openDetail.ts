import { router, useNavigation } from 'expo-router';
import { useRef } from 'react';

import { Toast } from '@/components/Toast/Toast';

/** The places of the detail's tabs. */
export const TAB = { REPORTS: '2', EXCEPTIONS: '3' } as const;

type Place = { id: string; tab?: (typeof TAB)[keyof typeof TAB]; nodeId?: string };

/** The page of a follow-up, on one of its tabs and there at one of the production's nodes. */
const detailOf = ({ id, tab, nodeId }: Place) => ({
  pathname: '/oms/followOrder/detail/[id]' as const,
  params: { id, floWUpId: id, curTab: tab, progressId: nodeId },
});

export const openDetail = (place: Place) => router.push(detailOf(place));

/**
 * Sends a form once, says so, and leads to what has come of it. Back never leads to the form again, and who
 * has left it meanwhile stays where they are.
 */
export function useFiling() {
  const navigation = useNavigation();
  // A phone takes touches while the form slides away.
  const isFiled = useRef(false);
  return async (send: () => Promise<unknown>, message: string, place: Place) => {
    if (isFiled.current || !(await send())) return;
    isFiled.current = true;
    Toast.success(message);
    setTimeout(() => {
      if (navigation.isFocused()) router.dismissTo(detailOf(place));
    }, 1500);
  };
}
