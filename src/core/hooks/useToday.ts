import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { today, type DateText } from '../utils/days';

const MINUTE = 60000;

/** What a clock tells. It changes while a screen stays open, or when the app comes back later. */
function useClock<Time>(read: () => Time): Time {
  const [time, setTime] = useState(read);
  useEffect(() => {
    const update = () => setTime(read);
    const clock = setInterval(update, MINUTE);
    const listener = AppState.addEventListener('change', update);
    return () => {
      clearInterval(clock);
      listener.remove();
    };
  }, [read]);
  return time;
}

const readMinute = () => Math.floor(Date.now() / MINUTE);

/** The phone's day. */
export const useToday = (): DateText => useClock(today);

/** Draws anew what says how long ago something was, or whether it has begun. */
export const useMinute = (): number => useClock(readMinute);
