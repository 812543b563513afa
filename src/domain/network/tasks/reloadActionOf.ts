import { select } from 'typed-redux-saga';
import { LIST_REQUESTS, UserProfileSelectors, type ListName } from '@/domain/members/store/UserProfileSlice';

/** The request that loads a held list again: a profile shows what it holds without asking. */
export function* reloadActionOf(name: ListName, vanity = '') {
  const storedList = yield* select(UserProfileSelectors[name], vanity);
  return storedList && LIST_REQUESTS[name]({ vanity, pagination: { page: 1, perPage: storedList.perPage } });
}
