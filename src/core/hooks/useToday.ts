import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { today, type DateText } from '../utils/days';

const MINUTE = 60000;

/** The phone's day. It changes while a screen stays open: at midnight, or when the app comes back later. */
export function useToday(): DateText {
  const [day, setDay] = useState(today);
  useEffect(() => {
    const update = () => setDay(today());
    const clock = setInterval(update, MINUTE);
    const listener = AppState.addEventListener('change', update);
    return () => {
      clearInterval(clock);
      listener.remove();
    };
  }, []);
  return day;
}
