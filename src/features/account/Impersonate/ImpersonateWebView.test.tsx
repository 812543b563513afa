import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { navigationRef } from '@/navigation/navigationRef';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/domain/account/tasks/signIn/impersonateLogin', () => ({ *impersonateLogin() {} }));
beforeEach(() => jest.useFakeTimers());

const { setAppToken, setSessionToken, updateProfile } = CurrentUserSlice.actions;
const { userProfileFailure, userProfileSuccess } = UserProfileSlice.actions;
const { requestImpersonateLogin } = LoginSlice.actions;

const SESSION = setSessionToken({ sessionToken: 'session' });
const view = () => screen.getByTestId('web-view').props;

async function openAs(isAdmin: boolean, credentials: Action = SESSION) {
  const getUser = jest.fn(() => new Promise<never>(() => {}));
  const opened = await renderScreen('IMPERSONATE_USER', {
    params: { userVanity: 'camille' },
    clients: { platform: { getUser } },
    given: [credentials, updateProfile({ vanity: 'helene', isAdmin })],
  });
  return { ...opened, getUser };
}

test('for anyone but an administrator it closes, and nothing loads', async () => {
  const { getUser } = await openAs(false);
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('IMPERSONATE_USER');
  expect(screen.queryByTestId('web-view')).toBeNull();
  expect(getUser).not.toHaveBeenCalled();
});

test.each([
  [SESSION, { 'X-Session-Token': 'session' }],
  [setAppToken('older'), { 'qvl-authenticate': expect.stringMatching(/^vanity=helene,token=older,device=./) }],
])('the credentials of %j go with the first page alone, and to no other site', async (credentials, headers) => {
  const { dispatch } = await openAs(true, credentials);
  await dispatch(userProfileSuccess({ user: { vanity: 'camille', id: 42 } as User }));
  expect(view().source).toEqual({ uri: expect.stringContaining('helene'), headers });
  expect(view().onShouldStartLoadWithRequest({ url: 'https://elsewhere.example.org/fr/m/helene' })).toBe(false);

  await act(async () => view().onLoad({}));
  expect(view().source).toEqual({ uri: expect.stringMatching(/camille.*asUser(=|%3D)42/) });
});

test('only the member’s own record, from the service’s own page, starts the sign-in, and only once', async () => {
  const { actions } = await openAs(true);
  // The web view's own bridge complains of what isn't JSON.
  jest.spyOn(logger, 'error').mockImplementation();
  const { onMessage, source } = view();
  const info = (appVanity: string, appToken?: string) =>
    JSON.stringify({ type: 'onUserInfoReceived', user: { appVanity, appToken } });

  await act(async () => {
    onMessage({ nativeEvent: { url: 'https://elsewhere.example.org', data: info('camille', 'forged') } });
    const ignored = ['', '<html>', 'null', info('helene', 'own'), info('camille')];
    for (const data of [...ignored, info('camille', 'hers'), info('camille', 'again')]) {
      onMessage({ nativeEvent: { url: source.uri, data } });
    }
  });
  expect(actions.filter(requestImpersonateLogin.match)).toMatchObject([
    { payload: { vanity: 'camille', appToken: 'hers' } },
  ]);
});

test('a member who can’t be loaded is asked for again', async () => {
  const { dispatch, getUser } = await openAs(true);
  await dispatch(userProfileFailure({ vanity: 'camille', error: 'Panne' }));
  await act(async () => fireEvent.press(screen.getByText('Réessayer')));
  expect(getUser).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('web-view')).toBeOnTheScreen();
});
