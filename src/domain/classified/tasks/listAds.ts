import type { Action } from '@reduxjs/toolkit';
import { call, race, select, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { dateToOf, pagingOf } from '@/core/paging';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeClassifiedList } from '../model/records/normalizeClassified';
import { MemberAdsSlice } from '../store/lists/MemberAdsSlice';
import { savedClassifiedSelectors, SavedClassifiedSlice } from '../store/lists/SavedClassifiedSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '../store/lists/UserClassifiedsSlice';

const PAGE_SIZE = 10;
const PREVIEW_SIZE = 3;

const saved = SavedClassifiedSlice.actions;
const ofUser = UserClassifiedsSlice.actions;
const ofMember = MemberAdsSlice.actions;

export function* getSavedClassifiedsList(
  platform: PlatformClient,
  { payload: { page = 1 } }: ReturnType<typeof saved.request>,
) {
  const dateTo = dateToOf(page, yield* select(savedClassifiedSelectors.lastDateTo));
  const keepDateTo = saved.setLastDateTo({ dateTo });
  // Ads that have moved up into pages already read would never be shown: those pages are read again with this one.
  const readsAll = page > 1 && (yield* select(savedClassifiedSelectors.hasShifted));
  const range = readsAll ? { page: 1, perPage: page * PAGE_SIZE } : { page, perPage: PAGE_SIZE };

  yield* ask(() => platform.listClassifieds({ ...range, dateTo, type: 'savedAds' }), {
    success(ads, answer) {
      const lastPage = pagingOf(answer).lastPage + page - range.page;
      return [keepDateTo, saved.success({ items: normalizeClassifiedList(ads), page, lastPage })];
    },
    failure: (problem) => [keepDateTo, saved.failure({ error: failureText(problem), page })],
  });
}

const CHANGES = [ofUser.updateClassified, ofUser.updatePublicationStatus, ofUser.removeClassified];

/** An answer that was asked for before a save would undo it on screen: it is dropped, and asked for again. */
export function* listUserClassifieds(platform: PlatformClient, request: ReturnType<typeof ofUser.listRequest>) {
  const isOutdating = (action: Action) =>
    CHANGES.some(({ match }) => match(action) && action.payload.vanity === request.payload.vanity);
  while ((yield* race({ end: call(readUserClassifieds, platform, request), save: take(isOutdating) })).save);
}

function* readUserClassifieds(
  platform: PlatformClient,
  { payload: { vanity, page, perPage = PAGE_SIZE } }: ReturnType<typeof ofUser.listRequest>,
) {
  const isOwn = vanity === (yield* select(CurrentUserSelectors.userVanity));
  const dateTo = dateToOf(page, yield* select(UserClassifiedsSelectors.lastDateTo, vanity));
  const query = { dateTo, page, perPage, type: isOwn ? 'myAds' : undefined, owner: vanity || undefined };
  const keepDateTo = ofUser.lastDateTo({ vanity, dateTo });

  yield* ask(() => platform.listClassifieds(query), {
    success(ads, answer) {
      const { lastPage, totalItems } = pagingOf(answer);
      const paging = { page, lastPage: lastPage || undefined, nbResults: totalItems || ads.length };
      return [keepDateTo, ofUser.listSuccess({ vanity, items: normalizeClassifiedList(ads), ...paging })];
    },
    failure: (problem) => [keepDateTo, ofUser.listFailure({ vanity, error: failureText(problem), page })],
  });
}

export function* getMemberAds(
  platform: PlatformClient,
  { payload: { memberId } }: ReturnType<typeof ofMember.requestMemberAds>,
) {
  const read = () => platform.listClassifieds({ ownerId: memberId, page: 1, perPage: PREVIEW_SIZE });

  // The profile that counts them tells of a failure by itself.
  yield* ask(read, {
    success: (ads, answer) =>
      ofMember.requestMemberAdsSuccess({
        memberId,
        ads: normalizeClassifiedList(ads),
        total: pagingOf(answer).totalItems || ads.length,
      }),
    failure: (problem) => ofMember.requestMemberAdsFailure({ memberId, error: failureText(problem) }),
  });
}
