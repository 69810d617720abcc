import { useEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * The style of a form that is being saved, which takes minutes if its pictures are still being uploaded. The form
 * takes no taps until then: a change would come too late to be saved, but look as if it had been.
 */
export function useStill(isSaving = false) {
  useEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return isSaving && still;
}

const still = { pointerEvents: 'none' } as const;
