/*
 * Loads one page of a member's sponsors, sponsees or common friends from the platform. The three
 * exported workers differ in the client method they call and in the actions they end with;
 * `loadPage` does the rest, from the query to the normalized users and their paging. Each outcome
 * carries the vanity that was asked for, so that the store can file it under the right member.
 */
import type { Action } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { pagingOf } from '@/core/paging';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeUserList } from '../model/normalizeUser';
import type { Pagination } from '../store/ProfileEntry';
import { UserProfileSlice } from '../store/UserProfileSlice';

const profile = UserProfileSlice.actions;

type ListRequest = Pick<ReturnType<typeof profile.requestSponsors>, 'payload'>;

/**
 * `send`, `success` and `failure` are what sets one list apart from another. The pagination may be
 * absent from the request, in which case `page` and `perPage` are `undefined` both in the query
 * and in the result.
 */
function* loadPage(
  { payload: { vanity, pagination: requestedPage } }: ListRequest,
  send: (query: { vanity: string; perPage?: number; page?: number }) => Promise<ApiResponse>,
  success: (users: User[], about: { vanity: string; pagination: Pagination }) => Action,
  failure: (payload: { vanity: string; error: string }) => Action,
) {
  const { page, perPage } = requestedPage ?? {};
  const failureOf = (problem?: Problem) => failure({ vanity, error: failureText(problem) });

  yield* ask(() => send({ vanity, perPage, page }), {
    failure: failureOf,
    success(body, answer) {
      // An empty answer counts as a member with nobody in the list, not as a failure.
      const members = body || [];
      // A body such as `<html>` gets past the line above because it is truthy. It must stop here,
      // before it is normalized as a list, and ends with the failure action though the request
      // itself went well.
      if (!Array.isArray(members)) return failureOf();
      const { totalItems, nextPage, lastPage } = pagingOf(answer, 1);
      // A total that is missing or zero gives way to the length of this page: one member without
      // paging headers gives 1.
      const pagination = { nbResults: totalItems || members.length, nextPage, page, perPage, lastPage };
      return success(normalizeUserList(members), { vanity, pagination });
    },
  });
}

export function* getSponsors(platform: PlatformClient, request: ListRequest) {
  yield* loadPage(
    request,
    (query) => platform.getSponsors(query),
    (sponsors, about) => profile.sponsorsSuccess({ ...about, sponsors }),
    profile.sponsorsFailure,
  );
}

export function* getSponsees(platform: PlatformClient, request: ListRequest) {
  yield* loadPage(
    request,
    (query) => platform.getSponsees(query),
    (sponsees, about) => profile.sponseesSuccess({ ...about, sponsees }),
    profile.sponseesFailure,
  );
}

export function* getCommonFriends(platform: PlatformClient, request: ListRequest) {
  // Common friends depend on who is looking, so this call needs the viewer's token and vanity
  // besides the query about the other member.
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const appVanity = yield* select(CurrentUserSelectors.userVanity);
  yield* loadPage(
    request,
    (query) => platform.getCommonFriends({ appToken, appVanity }, query),
    (commonFriends, about) => profile.commonFriendsSuccess({ ...about, commonFriends }),
    profile.commonFriendsFailure,
  );
}
