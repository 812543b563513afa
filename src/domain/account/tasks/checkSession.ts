import { call, put, select, spawn, take } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { handleLanguage } from '@/i18n/handleLanguage';
import { device } from '@/platform/device/device';
import { tellFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { authT } from '../model/texts';
import { SIGN_IN_TOAST } from './signIn/signInFailure';

const { checkSession: request, logoutRequest, logoutSuccess } = CurrentUserSlice.actions;

let lastCheckAt = 0;

/** The addresses that refuse a member whose session holds: how often, and until when that says nothing new. */
const failingUrls = new Map<string, { times: number; until: number }>();
const LONGEST_PAUSE_MS = 60_000;

/** The first time may be an accident. An address that keeps on has the session looked into ever more rarely. */
function pauseChecks(url: string) {
  const times = (failingUrls.get(url)?.times ?? 0) + 1;
  const pause = times === 1 ? 0 : Math.min(1000 * 4 ** times, LONGEST_PAUSE_MS);
  failingUrls.set(url, { times, until: lastCheckAt + pause });
}

/** Over the sign-in screen, in whose language it is: the member was in the middle of something. */
function* explainSignIn() {
  yield* take(logoutSuccess.type);
  yield* handleLanguage(device.getLocale());
  yield* put(tellFailure({ ...SIGN_IN_TOAST, text: authT('errors.sessionExpired') }));
}

/**
 * A request came back as a stranger's. Either that service alone refuses the member, or their session has ended, and
 * every screen would go on failing. Requests that left before the last look are answered by it.
 */
export function* checkSession(platform: PlatformClient, { payload: { url, sentAt } }: ReturnType<typeof request>) {
  if (sentAt <= Math.max(lastCheckAt, failingUrls.get(url)?.until ?? 0)) return;
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';

  const { problem } = yield* call(() => platform.getUser({ appToken, appVanity: vanity }, { vanity }));
  lastCheckAt = Date.now();
  if (problem === 'CLIENT_ERROR') {
    failingUrls.clear();
    // On its own, as the logout ends this worker.
    yield* spawn(explainSignIn);
    yield* put(logoutRequest({ logoutAPI: false }));
  } else pauseChecks(url);
}
