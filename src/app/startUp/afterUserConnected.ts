import { all, call, put, select } from 'typed-redux-saga';
import { attempt } from '@/core/attempt';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { handleLanguageNoParam } from '@/i18n/handleLanguage';
import { initAnalyticsSaga } from '@/tracking/initAnalyticsSaga';
import { rowsOfFeatures } from './rowsOfFeatures';
import { untilDrawn } from './untilDrawn';

/** After each sign-in, sign-up and reconnection. The requests wait, so that they go out in the member's language. */
export function* afterUserConnected() {
  const workers = [initAnalyticsSaga, handleLanguageNoParam, ...(yield* rowsOfFeatures('onSignIn'))];
  yield* all(workers.map((worker) => attempt(worker)));

  // A dozen requests and their answers would hold up the home, which needs none of them.
  yield* call(untilDrawn);

  // Every sign-in stores the whole profile before it announces its success, unless the identity names no member.
  const member = ((yield* select(CurrentUserSelectors.currentUser)) ?? {}) as User;
  for (const requestsOf of yield* rowsOfFeatures('requestsAfterSignIn')) {
    for (const request of requestsOf(member)) yield* put(request);
  }
}
