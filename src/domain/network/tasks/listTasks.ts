/*
 * Each task here loads one list of the network feature: it works out the page, calls the platform
 * through askList, and turns the answer into the success or failure action of its slice. Entries
 * are filtered or normalized on the way, while the number the platform sent travels beside them as
 * sentCount. That lets a slice judge whether a page was full even when some entries were dropped.
 * Only the received sponsorships may need more than one call for a single request.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizeUserList } from '@/domain/members/model/normalizeUser';
import type { PlatformClient } from '@/services/platform/platformClient';
import { isWithMember } from '../model/MemberRelation';
import { hasMember, normalizeReferrals, normalizeSuggestion } from '../model/referrals';
import type { PageRequest } from '../store/listPaging';
import { PendingRefereesSlice } from '../store/PendingRefereesSlice';
import { PendingReferrerSlice } from '../store/PendingReferrerSlice';
import { PendingSponsorshipsSlice } from '../store/PendingSponsorshipsSlice';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { SuggestedRefereesSlice } from '../store/SuggestedRefereesSlice';
import { askList } from './askList';

/**
 * For received requests and referees this size only describes the page to the store; it is not
 * added to the first query.
 */
const REQUESTS_PER_PAGE = 3;
export const SUGGESTIONS_PER_PAGE = 20;

const { pendingSponsorshipsSuccess, pendingSponsorshipsFailure } = PendingSponsorshipsSlice.actions;
const { pendingRefereesSuccess, pendingRefereesFailure } = PendingRefereesSlice.actions;
const { successSuggestedReferees, failureSuggestedReferees } = SuggestedRefereesSlice.actions;
const { potentialSponsorsSuccess, potentialSponsorsFailure } = PotentialSponsorsSlice.actions;
const { pendingReferrersSuccess, pendingReferrersFailure } = PendingReferrerSlice.actions;

/**
 * Zero falls back like a missing value, and the whole request may be absent: nothing asked with a
 * default of 20 gives page 1 of 20.
 */
const pageOf = (asked: PageRequest, defaultSize: number) => ({
  itemsPerPage: asked?.itemsPerPage || defaultSize,
  page: asked?.page || 1,
});

/**
 * Repeats the call with a doubled size as long as a full first page holds nobody who can be shown.
 */
export function* getPendingSponsorships(platform: PlatformClient, { payload }: PayloadAction<PageRequest>) {
  const memberId = yield* select(CurrentUserSelectors.userUuid);
  const page = pageOf(payload, REQUESTS_PER_PAGE);
  // Starts as the bare request, so a page size that was not asked for is not sent.
  let query = payload;
  let isAnswered = false;

  while (!isAnswered) {
    // Set before the call, so that a failure ends the loop; only the success branch can reopen it.
    isAnswered = true;
    yield* askList(() => platform.getPendingSponsorships({ memberId, ...query }), {
      success(items, sentCount) {
        // Those whose author has left are shown to nobody: a first page of them alone would hide all the others.
        if (page.page > 1 || items.some(isWithMember) || sentCount < page.itemsPerPage)
          return pendingSponsorshipsSuccess({ items, sentCount, ...page });
        // The page number stays at 1, because the larger page includes the entries already seen: 3
        // becomes 6, then 12.
        page.itemsPerPage *= 2;
        query = page;
        isAnswered = false;
        // No action for this round, so the store does not see the page without members.
        return [];
      },
      failure: pendingSponsorshipsFailure,
      field: 'detail',
    });
  }
}

export function* getPendingReferees(platform: PlatformClient, { payload }: PayloadAction<PageRequest>) {
  yield* askList(() => platform.getPendingReferees(payload), {
    success: (found, sentCount) =>
      pendingRefereesSuccess({
        items: normalizeReferrals(found),
        sentCount,
        ...pageOf(payload, REQUESTS_PER_PAGE),
      }),
    failure: pendingRefereesFailure,
  });
}

export function* getRefereesSuggestion(platform: PlatformClient, { payload }: PayloadAction<PageRequest>) {
  // Unlike the two lists above, the defaults are sent to the platform as well as stored.
  const page = pageOf(payload, SUGGESTIONS_PER_PAGE);
  yield* askList(() => platform.getRefereeSuggestions(page), {
    success: (found, sentCount) =>
      successSuggestedReferees({ items: found.filter(hasMember).map(normalizeSuggestion), sentCount, ...page }),
    failure: failureSuggestedReferees,
    field: 'detail',
  });
}

export function* getPotentialSponsors(platform: PlatformClient, { payload }: PayloadAction<PageRequest>) {
  const page = pageOf(payload, SUGGESTIONS_PER_PAGE);
  yield* askList(() => platform.getPotentialSponsors(page), {
    success: (found, sentCount) => potentialSponsorsSuccess({ items: normalizeReferrals(found), sentCount, ...page }),
    failure: potentialSponsorsFailure,
  });
}

export function* getPendingReferrers(platform: PlatformClient) {
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';
  yield* askList(() => platform.getPendingReferrers({ vanity }), {
    // This list has no pages, so the normalized members are stored without a count.
    success: (found) => pendingReferrersSuccess(normalizeUserList(found)),
    failure: pendingReferrersFailure,
  });
}
