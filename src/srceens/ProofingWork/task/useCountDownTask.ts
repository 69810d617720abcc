import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { countDownText } from './countDown';

/**
 * The time that is left until the planned end of a task. The clock is read at first and whenever the app
 * comes to the front: until then a phone may have stopped its timers.
 */
export function useCountDownTask(planEndTime: string | null | undefined): string | null {
  const [now, setNow] = useState(Date.now);
  const text = countDownText(planEndTime, now);
  const isRunning = text !== null;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow((time) => time + 1000), 1000);
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') setNow(Date.now());
    });
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [isRunning]);
  return text;
}
