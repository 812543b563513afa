import { call, put, take } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import { navigateToLoginTotpScreen } from '@/navigation/destinations/authentication';
import { serverTextOf } from '@/services/answers/serverTextOf';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { flowIdOf } from '../../model/flowIdOf';
import { sessionTokenOf } from '../../model/sessionTokenOf';
import { authT } from '../../model/texts';
import { TotpSlice } from '../../store/TotpSlice';

const WRONG_CODE = 4000008;
const { reset, setTotp, totpFailure, totpSuccess } = TotpSlice.actions;

const wrongCodeMessageOf = (answer: ApiResponse) =>
  !answer.ok && answer.status === 400 ? answer.data?.ui?.messages?.find(({ id }) => id === WRONG_CODE) : undefined;

/** Opens the code screen and tries each code typed there, until one is right. */
export function* getSessionTokenWithTotpToken(identity: IdentityClient, firstFactorToken: string) {
  const headers = { 'X-Session-Token': firstFactorToken };
  yield* put(reset());
  yield* put(navigateToLoginTotpScreen());

  while (true) {
    const { code } = (yield* take(setTotp.match)).payload;
    const flow = flowIdOf(dataOf(yield* call(() => identity.login({ aal: 'aal2' }, headers))));
    const answer = yield* call(() => identity.loginAction({ flow }, { method: 'totp', totp_code: code }, headers));

    const wrongCode = wrongCodeMessageOf(answer);
    if (!wrongCode) {
      const sessionToken = sessionTokenOf(answer);
      yield* put(totpSuccess());
      return sessionToken;
    }
    yield* put(totpFailure({ error: serverTextOf(wrongCode.text) || authT('errors.error_4000008') }));
  }
}
