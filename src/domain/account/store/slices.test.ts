import { googleConnectRequest } from '@/links/linkRequests';
import { startStore } from '@test/startStore';
import { GoogleConnectSlice } from './GoogleConnectSlice';
import { LoginSlice } from './LoginSlice';
import { OauthFacebookSelectors, OauthFacebookSlice } from './OauthFacebookSlice';
import { SignupSlice } from './SignupSlice';
import { UserLookupSlice } from './UserLookupSlice';

test('a sign-in keeps no password, and its failure keeps the method and always has a text', () => {
  const { request, failure } = LoginSlice.actions;
  const state = [request({ email: 'a@b.fr', password: 'secret' }), failure('')].reduce(LoginSlice.reducer, undefined!);
  expect(state).toEqual({ statusType: 'REJECTED', methodType: 'password', error: 'Une erreur inconnue est survenue…' });
});

test('a sign-up holds its password until the account exists', () => {
  const { setPassword, failure, success } = SignupSlice.actions;
  const failed = [setPassword({ password: 'secret' }), failure('No')].reduce(SignupSlice.reducer, undefined!);
  expect(failed.password).toBe('secret');
  expect(SignupSlice.reducer(failed, success())).not.toHaveProperty('password');
});

const TAKEN = 'urn:uuid:c7551b9a-99e2-4395-8926-85455ba54b06';
test.each([
  [[{ propertyPath: 'password' }, { propertyPath: 'email', type: TAKEN }], true],
  [
    [
      { propertyPath: 'email', type: 'malformed' },
      { propertyPath: 'vanity', type: TAKEN },
    ],
    false,
  ],
  [undefined, false],
])('the violations %j tell whether an address is a member’s: %s', (violations, isExistingMember) => {
  const answer = UserLookupSlice.actions.checkUserEmailSuccess({ errors: { violations } });
  expect(UserLookupSlice.reducer(undefined, answer).isExistingMember).toBe(isExistingMember);
});

test('Facebook’s token is being sent only once this attempt has one', () => {
  const { store } = startStore();
  const { requestConnect, authDataSuccess, failure } = OauthFacebookSlice.actions;
  const authData = { accessToken: 'token', userID: '1' };
  const statuses = [requestConnect(), authDataSuccess({ authData }), failure({}), requestConnect()].map((action) => {
    store.dispatch(action);
    return OauthFacebookSelectors.sendAccessTokenStatusType(store.getState());
  });
  expect(statuses).toEqual([undefined, 'PENDING', 'REJECTED', undefined]);
});

test('a link’s request for Google is the slice’s own', () => {
  expect(googleConnectRequest('token')).toEqual(GoogleConnectSlice.actions.request('token'));
});
