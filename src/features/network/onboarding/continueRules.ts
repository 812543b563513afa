import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { USER_STATUS } from '@/domain/members/model/userStatus';
import { ReferralRequestStatsSelectors } from '@/domain/network/store/ReferralRequestStatsSlice';

export function hasUsedARequest(state: RootState) {
  const stats = ReferralRequestStatsSelectors.stats(state);
  return !!stats && stats.maxMotivatedRequests !== stats.nbRemainingMotivatedRequests;
}

/** They may have been sponsored from the site meanwhile, and have nobody left to ask. */
export const isAdmitted = (state: RootState) =>
  CurrentUserSelectors.currentUser(state)?.status === USER_STATUS.VERIFIED;

/**
 * Counters that can't be loaded must not lock a newcomer in the onboarding. While they are read again, the last reading
 * or its failure still holds: the button would leave and come back.
 */
export const canContinue = (state: RootState) =>
  isAdmitted(state) || ReferralRequestStatsSelectors.error(state) !== undefined || hasUsedARequest(state);
