import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { dayOfNow } from './days';

/** The day on the phone's calendar, also in an app that was left open overnight. */
export function useToday(): string {
  const [today, setToday] = useState(dayOfNow);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => setToday(dayOfNow()));
    return () => subscription.remove();
  }, []);
  return today;
}
