import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import type { withSandbox } from '@sandbox/withSandbox';
import { startStore, type StoreOptions } from './startStore';
import { untilAction } from './untilAction';
import { waitByClock } from './waitByClock';

const { setSessionToken, updateProfile } = CurrentUserSlice.actions;

/** The real store with a session at the sandbox, and none of the requests that follow a sign-in. */
export async function signedInStore(
  sandbox: ReturnType<typeof withSandbox>,
  account: AccountName = 'member',
  clients?: StoreOptions['clients'],
) {
  const { store, actions } = startStore({ sandbox, clients });
  const { uuid, vanity } = memberOf(account);
  store.dispatch(setSessionToken({ sessionToken: await sandbox.signIn(account) }));
  store.dispatch(updateProfile({ uuid, vanity }));

  const until = (holds: (state: RootState) => unknown) =>
    waitByClock(() => expect(holds(store.getState())).toBeTruthy());
  // As they are shown: equal words once.
  const toasts = () => [...new Set(store.getState().Toast.messages.map(({ text }) => text))];
  /** Dispatches a request and gives the state once one of these outcomes has come. `actions` starts afresh. */
  async function run(request: Action, ...outcomes: { type: string }[]) {
    actions.length = 0;
    store.dispatch(request);
    await untilAction(actions, ...outcomes);
    return store.getState();
  }
  return { store, actions, run, until, toasts };
}
