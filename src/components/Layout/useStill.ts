import { useEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * The style of what is filled in while it is being saved. It rests then, for minutes if pictures are on their way:
 * a change would come too late to be saved, and look as if it were.
 */
export function useStill(isSaving = false) {
  useEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return isSaving && still;
}

const still = { pointerEvents: 'none' } as const;
