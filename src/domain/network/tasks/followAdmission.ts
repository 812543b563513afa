import { put, select, take } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { putAll } from '@/core/putAll';
import type { RootState } from '@/core/storeAccess';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { PendingReferrerSlice } from '../store/PendingReferrerSlice';
import { reloadActionOf } from './reloadActionOf';

const { setProfile, updateProfile } = CurrentUserSlice.actions;
const isPending = (state: RootState) => !!CurrentUserSelectors.currentUser(state)?.isPending;

/**
 * Nothing tells a newcomer's phone that their third sponsor has agreed: as long as they wait, their record is read
 * together with the counters. Whichever read then brings the news, the sponsors held since are loaded again, and those
 * who are still awaited.
 */
export function* followAdmission() {
  if (!(yield* select(isPending))) return;
  yield* put(OwnRecordSlice.actions.refreshOwnRecord());
  while (yield* select(isPending)) yield* take([setProfile, updateProfile]);
  const reload = yield* reloadActionOf('sponsors', yield* select(CurrentUserSelectors.userVanity));
  if (reload) yield* putAll([reload, PendingReferrerSlice.actions.requestPendingReferrers()]);
}
