import { call, fork, put, take } from 'typed-redux-saga';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { Flow } from '@/services/identity/identityAnswers';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { extractErrorMessage } from '../../model/extractErrorMessage';
import { refusalOf } from '../../model/refusalOf';
import { PasswordRecoverySlice } from '../../store/PasswordRecoverySlice';
import { t } from './texts';

const { codeFailure, codeSuccess, sendMailError, sendMailRequest, sendMailSuccess, submitCode } =
  PasswordRecoverySlice.actions;

type Step = ReturnType<typeof submitCode | typeof sendMailRequest>;

/** Has the server mail a code for the flow. A refusal ends the recovery. */
export function* sendEmail(identity: IdentityClient, flow: string, email: string) {
  try {
    dataOf(yield* call(() => identity.recoveryAction({ flow }, { method: 'code', email })));
  } catch (error) {
    yield* put(sendMailError());
    throw error;
  }
  yield* put(sendMailSuccess());
  yield* put(ToastSlice.actions.pushValidation({ message: { text: t('method.code.successMessage', { email }) } }));
}

/** In place of an expired flow the server names a successor, which gets the same code. */
function* checkCode(identity: IdentityClient, firstFlow: string, code: string) {
  let flow = firstFlow;
  while (true) {
    const answer = yield* call(() => identity.recoveryAction({ flow }, { method: 'code', code }));
    const successor = !answer.ok && answer.data?.use_flow_id;
    if (typeof successor !== 'string' || successor === flow) return { flow, answer };
    flow = successor;
  }
}

function tokensOf({ continue_with: steps }: Flow) {
  const byAction = new Map(steps?.map((step) => [step.action, step]));
  const sessionToken = byAction.get('set_ory_session_token')?.ory_session_token;
  const settingsFlow = byAction.get('show_settings_ui')?.flow?.id;
  return sessionToken && settingsFlow ? { sessionToken, settingsFlow } : undefined;
}

/**
 * Tries each code that is typed until one is right, and mails a new one when asked. Run it with `call`: the mails go
 * out beside it, and only its caller can catch their failure.
 */
export function* getTokensWithRecoveryCode(identity: IdentityClient, firstFlow: string) {
  let flow = firstFlow;
  while (true) {
    const step = yield* take<Step>([submitCode.type, sendMailRequest.type]);
    if (sendMailRequest.match(step)) {
      yield* fork(sendEmail, identity, flow, step.payload.email);
      continue;
    }

    const { answer, ...checked } = yield* checkCode(identity, flow, step.payload.code);
    flow = checked.flow;
    if (!answer.status) {
      // A phone that comes back from the mails may have no network yet. The code is still good.
      yield* put(codeFailure({ error: refusalOf(answer).message }));
      continue;
    }
    const form = dataOf(answer);
    const tokens = tokensOf(form);
    if (tokens) {
      yield* put(codeSuccess());
      return tokens;
    }
    // A wrong code is answered "ok" too, with the form and its message.
    yield* put(codeFailure({ error: extractErrorMessage(form) }));
  }
}
