/*
 * Joins what two slices hold about one ad, without requesting anything itself.
 */
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProBoosterPacksSelectors } from '../store/ProBoosterPacksSlice';
import { ProClassifiedsStatsSelectors } from '../store/ProClassifiedsStatsSlice';
import { useHasBoosters } from './useHasBoosters';

/** What came after an ad's page: its statistics, or their failure, and its push-ups. */
export function useAdFigures(uuid: string) {
  const stats = useTypedSelector((state) => ProClassifiedsStatsSelectors.stats(state, uuid));
  const hasFailed = useTypedSelector((state) => ProClassifiedsStatsSelectors.failedUuids(state).includes(uuid));
  const history = useTypedSelector((state) => ProBoosterPacksSelectors.boostHistory(state, uuid));
  // A failure is told only while no statistics are held, so earlier figures stay usable after a
  // failed reload. Push-ups are withheld when boosters are off, even if the store has some.
  return { stats, hasFailed: hasFailed && !stats, boostHistory: useHasBoosters() ? history : undefined };
}
