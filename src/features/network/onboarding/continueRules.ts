import type { RootState } from '@/core/storeAccess';
import { ReferralRequestStatsSelectors } from '@/domain/network/store/ReferralRequestStatsSlice';

export function hasUsedARequest(state: RootState) {
  const stats = ReferralRequestStatsSelectors.stats(state);
  return !!stats && stats.maxMotivatedRequests !== stats.nbRemainingMotivatedRequests;
}

/** Counters that can't be loaded must not lock a newcomer in the onboarding. */
export function canContinue(state: RootState) {
  const status = ReferralRequestStatsSelectors.statusType(state);
  return status === 'REJECTED' || (status === 'RESOLVED' && hasUsedARequest(state));
}
