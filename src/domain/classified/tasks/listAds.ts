import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { dateToOf, pagingOf } from '@/core/paging';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeClassifiedList } from '../model/records/normalizeClassified';
import { MemberAdsSlice } from '../store/lists/MemberAdsSlice';
import { savedClassifiedSelectors, SavedClassifiedSlice } from '../store/lists/SavedClassifiedSlice';
import { requestAllOwnAds, UserClassifiedsSelectors, UserClassifiedsSlice } from '../store/lists/UserClassifiedsSlice';

const PAGE_SIZE = 10;
const PREVIEW_SIZE = 3;

const savedAds = SavedClassifiedSlice.actions;
const userAds = UserClassifiedsSlice.actions;
const memberAds = MemberAdsSlice.actions;

export function* getSavedClassifiedsList(
  platform: PlatformClient,
  { payload: { page = 1 } }: ReturnType<typeof savedAds.request>,
) {
  const dateTo = dateToOf(page, yield* select(savedClassifiedSelectors.lastDateTo));
  const keepDateTo = savedAds.setLastDateTo({ dateTo });
  // Ads that have moved up into pages already read would never be shown: those pages are read again with this one.
  const readsAll = page > 1 && (yield* select(savedClassifiedSelectors.hasShifted));
  const range = readsAll ? { page: 1, perPage: page * PAGE_SIZE } : { page, perPage: PAGE_SIZE };

  yield* ask(() => platform.listClassifieds({ ...range, dateTo, type: 'savedAds' }), {
    success(ads, answer) {
      const lastPage = pagingOf(answer).lastPage + page - range.page;
      return [keepDateTo, savedAds.success({ items: normalizeClassifiedList(ads), page, lastPage })];
    },
    failure: (problem) => [keepDateTo, savedAds.failure({ error: failureText(problem), page })],
  });
}

const LIST_CHANGES = [userAds.updateClassified, userAds.updatePublicationStatus, userAds.removeClassified];

/** An answer that was asked for before a save would undo it on screen: it is dropped, and asked for again. */
export function* listUserClassifieds(platform: PlatformClient, request: ReturnType<typeof userAds.listRequest>) {
  const isOutdating = (action: Action) =>
    LIST_CHANGES.some(({ match }) => match(action) && action.payload.vanity === request.payload.vanity);
  while ((yield* race({ end: call(readUserClassifieds, platform, request), save: take(isOutdating) })).save);
}

/** An ad has gone online: the member's list may lack it, or say that it awaits its payment. A host's menu goes by it. */
export function* reloadOwnAds() {
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  if (vanity) yield* put(requestAllOwnAds(vanity));
}

function* readUserClassifieds(
  platform: PlatformClient,
  { payload: { vanity, page, perPage = PAGE_SIZE } }: ReturnType<typeof userAds.listRequest>,
) {
  const isOwn = vanity === (yield* select(CurrentUserSelectors.userVanity));
  const dateTo = dateToOf(page, yield* select(UserClassifiedsSelectors.lastDateTo, vanity));
  // Up to a time, their author would miss what has just gone online.
  const scope = isOwn ? { type: 'myAds' } : { dateTo };
  const query = { ...scope, page, perPage, owner: vanity || undefined };
  const keepDateTo = userAds.lastDateTo({ vanity, dateTo });

  yield* ask(() => platform.listClassifieds(query), {
    success(ads, answer) {
      const { lastPage, totalItems } = pagingOf(answer);
      const paging = { page, lastPage: lastPage || undefined, nbResults: totalItems || ads.length };
      return [keepDateTo, userAds.listSuccess({ vanity, items: normalizeClassifiedList(ads), ...paging })];
    },
    failure: (problem) => [keepDateTo, userAds.listFailure({ vanity, error: failureText(problem), page })],
  });
}

export function* getMemberAds(
  platform: PlatformClient,
  { payload: { memberId } }: ReturnType<typeof memberAds.requestMemberAds>,
) {
  const read = () => platform.listClassifieds({ ownerId: memberId, page: 1, perPage: PREVIEW_SIZE });

  // The profile that counts them tells of a failure by itself.
  yield* ask(read, {
    success: (ads, answer) =>
      memberAds.requestMemberAdsSuccess({
        memberId,
        ads: normalizeClassifiedList(ads),
        total: pagingOf(answer).totalItems || ads.length,
      }),
    failure: (problem) => memberAds.requestMemberAdsFailure({ memberId, error: failureText(problem) }),
  });
}
