import { RetryLine } from '@/components/Empty/RetryLine';
import { together } from '@/utils/together';
import type { Load } from '@/utils/useLoad';

import { useAllChoices } from './choices';

type Props = {
  /** Further choices of the form. */
  others?: Load;
};

/** Lets a form ask again for choices that it couldn't load: nobody should have to leave it for them. */
export function MissingChoices({ others }: Props) {
  const choices = useAllChoices();
  const load = others ? together(choices, others) : choices;
  return load.failure && <RetryLine onRetry={load.reload} />;
}
