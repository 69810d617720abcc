import { useQuery } from '@tanstack/react-query';

import { queryClient } from './queryClient';
import { isWithoutData } from './request';

/**
 * Loads what a screen shows. `question` names it: a new question starts afresh, and a reply that
 * comes too late for its question is dropped. Null means that there is nothing to ask yet. `data` is
 * undefined until the reply is there, and null when the platform had none.
 */
export function useLoad<Question, Answer>(
  name: string,
  question: Question | null,
  ask: (question: Question) => Promise<Answer>,
) {
  const query = {
    queryKey: [name, question],
    enabled: question !== null,
    queryFn: async () => {
      const answer = await ask(question as Question);
      return isWithoutData(answer) ? null : (answer ?? null);
    },
  };
  // Handed over here, since a provider around all screens would be part of every start.
  const { data, isFetching, error, refetch } = useQuery(query, queryClient);
  return { data, isLoading: isFetching, failure: error as string | null, reload: refetch };
}
