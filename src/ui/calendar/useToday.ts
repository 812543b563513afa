import { useSyncExternalStore } from 'react';
import { onEachMinute } from '../hooks/onEachMinute';
import { todayKey } from './Period';

/** Today's key; draws again on a new day. A calendar that was left open overnight must not offer the days that passed. */
export const useToday = () => useSyncExternalStore(onEachMinute, todayKey);
