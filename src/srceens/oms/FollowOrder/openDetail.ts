import { router } from 'expo-router';

/** The places of the detail's tabs. */
export const TAB = { REPORTS: '2', EXCEPTIONS: '3' } as const;

type Place = { id: string; tab?: (typeof TAB)[keyof typeof TAB]; nodeId?: string };

/** The page of a follow-up, on one of its tabs and there at one of the production's nodes. */
const detailOf = ({ id, tab, nodeId }: Place) => ({
  pathname: '/oms/followOrder/detail/[id]' as const,
  params: { id, floWUpId: id, curTab: tab, progressId: nodeId },
});

export const openDetail = (place: Place) => router.push(detailOf(place));

/** Leads from a report to what has come of it. Back never leads to the form again. */
export const returnToDetail = (place: Place) => router.dismissTo(detailOf(place));
