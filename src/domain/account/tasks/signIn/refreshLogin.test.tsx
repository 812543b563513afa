/*
 * Drives a signed-in member's confirmation of who they are against the sandbox, from a rendered
 * screen and a store that already holds the session 'older'. Each test dispatches a request and
 * waits for the action that ends it before it reads the store or the route.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigationRef } from '@/navigation/navigationRef';
import { accounts } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { renderScreen } from '@test/renderScreen';
import { untilAction } from '@test/untilAction';
import { LoginSlice } from '../../store/LoginSlice';

const sandbox = withSandbox();
const { failure, requestRefresh, refreshSuccess, success } = LoginSlice.actions;

const openRefresh = () =>
  renderScreen('REFRESH_LOGIN_SCREEN', {
    sandbox,
    given: [CurrentUserSlice.actions.setSessionToken({ sessionToken: 'older' })],
  });

test('a failure is a toast and keeps the session; the next attempt replaces both', async () => {
  const { store, actions, dispatch } = await openRefresh();
  await dispatch(requestRefresh(accounts.locked));
  await untilAction(actions, failure);
  expect(store.getState().Toast.messages).toHaveLength(1);
  // A failed attempt returns before the step that stores a token, so the older one is still in
  // place.
  expect(store.getState().currentUser.sessionToken).toBe('older');

  await dispatch(requestRefresh(accounts.member));
  await untilAction(actions, refreshSuccess);
  expect(store.getState()).toMatchObject({
    currentUser: { sessionToken: expect.stringMatching(/^session-/) },
    Toast: { messages: [] },
  });
  // A full sign-in ends with `success`, a confirmation with `refreshSuccess` alone.
  expect(actions).not.toContainEqual(success());
  expect(navigationRef.getCurrentRoute()?.name).toBe('REFRESH_LOGIN_SCREEN');
});

test('the second factor opens over the screen that asked, and closes again', async () => {
  const { actions, dispatch } = await openRefresh();
  // The key tells this very screen from another one of the same name, so coming back to it can be
  // checked exactly.
  const asking = navigationRef.getCurrentRoute()?.key;
  await dispatch(requestRefresh(accounts.secondFactor));
  const code = await screen.findByLabelText('Code de vérification');
  fireEvent.changeText(code, accounts.secondFactor.code);

  await untilAction(actions, refreshSuccess);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.key).toBe(asking));
});
