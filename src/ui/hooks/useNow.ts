import { useEffect, useState } from 'react';
import { onEachMinute } from './onEachMinute';

/** The time, to the minute: what is left until a deadline is counted anew while the member reads it. */
export function useNow() {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => onEachMinute(() => setNow(Date.now())), []);
  return now;
}
