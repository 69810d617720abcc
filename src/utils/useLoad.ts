import { useQuery, type RefetchOptions } from '@tanstack/react-query';
import { NavigationContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent } from 'react';

import { tellStale, whileInFront } from './changes';
import { queryClient } from './queryClient';
import { dataOf, type NoData } from './request';

/** How far a load is. */
export type LoadState = {
  isLoading: boolean;
  failure: string | null;
  reload: () => Promise<unknown>;
};

/** A load with its answer, as `useLoad` returns it and `Loaded` draws it. */
export type Load<Answer = unknown> = LoadState & { data: Answer | null | undefined };

type Options = {
  /**
   * Asks again whenever its screen comes back to the front, when the app does after more than a minute,
   * when it opens above another that shows the same record, and when a change has ended late or without a
   * reply. What is there stays on the screen until the reply. For whatever shows what can be changed.
   */
  refreshOnReturn?: boolean;
};

/**
 * Loads what a screen shows. The operation and its question are the key: screens that ask the same
 * share the answer, a new question starts afresh, and a reply that comes too late for its question is
 * dropped. Null means that there is nothing to ask yet. `data` is undefined until the reply is there,
 * and null when the platform had none.
 *
 * Several operations together, or an answer that is shared with nobody, are a function of the feature's
 * own. It stands outside the component: made there, it would be a new question at each drawing.
 */
export function useLoad<Question, Answer>(
  ask: (question: Question) => Promise<Answer>,
  question: NoInfer<Question> | null,
  { refreshOnReturn = false }: Options = {},
) {
  type Data = Exclude<Answer, NoData | undefined | void> | null;
  const queryKey = [idOf(ask), question];
  const query = {
    queryKey,
    enabled: question !== null,
    refetchOnMount: refreshOnReturn ? 'always' : true,
    queryFn: async () => dataOf(await ask(question as Question)) as Data,
  } as const;
  // Handed over here, since a provider around all screens would be part of every start.
  const { data, isFetching, error, refetch } = useQuery(query, queryClient);

  const load = async (options?: RefetchOptions) => {
    if (question === null) return;
    const { isRefetchError } = await refetch(options);
    // If there is no record to show, the page itself tells of the failure.
    if (isRefetchError) tellStale();
  };
  const askAgain = useEffectEvent((options?: RefetchOptions) => void load(options));
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!refreshOnReturn || !navigation) return;
    // A reply that is on its way may not know of the change.
    let endWatch: (() => void) | null = whileInFront(askAgain);
    const leave = () => {
      endWatch?.();
      endWatch = null;
    };
    const ends = [
      leave,
      navigation.addListener('blur', leave),
      navigation.addListener('focus', () => {
        if (endWatch) return;
        askAgain({ cancelRefetch: false });
        endWatch = whileInFront(askAgain);
      }),
    ];
    return () => ends.forEach((end) => end());
  }, [navigation, refreshOnReturn]);

  return {
    data,
    isLoading: isFetching,
    failure: error as string | null,
    reload: () => load(),
    /** Puts one's own action into the record, on every screen that shows it, without another call. */
    correct: (change: (record: NonNullable<Data>) => Data) => {
      queryClient.setQueryData<Data>(queryKey, (held) => held && change(held));
      // A reply on its way may not know of the action yet.
      if (data && queryClient.isFetching({ queryKey, exact: true })) void refetch();
    },
  };
}

const ids = new WeakMap<object, number>();
let count = 0;

/** A number for each operation: functions themselves are all the same to a key. */
function idOf(ask: object): number {
  const known = ids.get(ask);
  if (known !== undefined) return known;
  count += 1;
  ids.set(ask, count);
  return count;
}
