import { call, put, select } from 'typed-redux-saga';
import type { ProblemCode } from '@/core/ApiResponse';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import { MembersSlice } from '@/domain/members/store/MembersSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { handleLanguage } from '@/i18n/handleLanguage';
import type { PlatformClient } from '@/services/platform/platformClient';
import { exchangeAppToken } from './exchangeAppToken';

const { actions } = CurrentUserSlice;

function* signIn(platform: PlatformClient, user: User) {
  yield* handleLanguage(user.locale);
  yield* put(actions.setProfile(user));
  yield* put(actions.setAnalyticsId(user.analyticsId));
  yield* put(actions.setLoggedIn());
  // Behind the first screen, but ahead of the success: that opens the socket, which only takes a session.
  if (FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.APP_INTERNAL__MIGRATE_TO_KRATOS_SESSION_TOKEN)) {
    yield* exchangeAppToken(platform);
  }
  yield* put(actions.reconnectSuccess());
}

function* giveUpSession(problem: ProblemCode) {
  yield* put(MembersSlice.actions.clearCurrentMember());
  yield* put(actions.clearCredentials());
  yield* put(actions.reconnectFailure({ problem }));
}

function* reconnect(platform: PlatformClient) {
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  if (!vanity) return yield* giveUpSession('CLIENT_ERROR');

  const answer = yield* call(() => platform.getUser({ appToken, appVanity: vanity }, { vanity }));
  if (answer.problem === 'CLIENT_ERROR') return yield* giveUpSession(answer.problem);
  // An outage says nothing of the session, nor does an answer without its member.
  if (!answer.ok || !answer.data?.vanity) {
    return yield* put(actions.reconnectFailure({ problem: answer.problem ?? 'UNKNOWN_ERROR' }));
  }
  yield* signIn(platform, normalizeUser(answer.data));
}

/** The reconnection: signs the member in again with the stored credentials, or says why it could not. */
export function* setCurrentUserAction(platform: PlatformClient) {
  try {
    yield* reconnect(platform);
  } catch (error) {
    yield* giveUpSession('UNKNOWN_ERROR');
    throw error;
  }
}
