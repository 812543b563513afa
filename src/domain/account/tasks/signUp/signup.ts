/*
 * Creates an account from a typed address and password or from Apple, and finds out whether an
 * address is taken. Both sign-ups read the typed profile from the store, put the new session token
 * there and finish through `startOnboarding`, while `orFailure` turns what they throw into failure
 * actions. The password sign-up also remembers an account that may exist although its answer was
 * lost, so the next attempt can enter it.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSlice, type AuthenticationMethod } from '@/core/member/CurrentUserSlice';
import { putAll } from '@/core/putAll';
import { normalizeUser, type PlatformMember } from '@/domain/members/model/normalizeUser';
import { navigateToImportContactsScreen } from '@/navigation/destinations/onboarding';
import { device } from '@/platform/device/device';
import { failureText } from '@/services/answers/failureText';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { PlatformClient } from '@/services/platform/platformClient';
import { apiT } from '@/services/texts';
import { BiometricService } from '../../model/BiometricService';
import { forceDataOr } from '../../model/forceDataOr';
import { Refusal } from '../../model/Refusal';
import type { Credentials } from '../../model/SignInMethod';
import { OauthAppleSlice } from '../../store/OauthAppleSlice';
import { SignupSelectors, SignupSlice } from '../../store/SignupSlice';
import { saysEmailTaken, UserLookupSlice } from '../../store/UserLookupSlice';
import { orFailure } from '../orFailure';
import { getAppleSignupResponse } from '../providers/socialAccounts';
import { getAAL1SessionToken } from '../signIn/getAAL1SessionToken';
import { readSessionMember } from '../signIn/setCurrentUserProfile';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    signup: { vanity: string; accountsSessionToken: string };
  }
}

const { setAuthenticationMethod, setIsOnboarding, setProfile, setSessionToken } = CurrentUserSlice.actions;
const { accountMayExist } = SignupSlice.actions;
const { checkUserEmailFailure, checkUserEmailSuccess } = UserLookupSlice.actions;

/**
 * Each character comes from one 32-bit draw, taken modulo 36 and written in base 36: 35 gives 'z',
 * and 36 gives '0' again.
 */
const PASSWORD_LENGTH = 24;

/** For an account that needs one, although nobody will ever type it. */
const generatePassword = () =>
  Array.from(crypto.getRandomValues(new Uint32Array(PASSWORD_LENGTH)), (draw) => (draw % 36).toString(36)).join('');

/** "1988-04-12" gives "Tue Apr 12 1988 00:00:00 GMT+0000", wherever the phone is. */
function toPlatformDate(isoDay: string) {
  // `toUTCString` gives "Tue, 12 Apr 1988 00:00:00 GMT". The split drops the comma, and the sixth
  // part, "GMT", is left out and written anew with its offset. A day without a time is read as
  // UTC, so the phone's zone can't shift it.
  const [weekday, day, month, year, time] = new Date(isoDay).toUTCString().split(/,? /);
  return `${weekday} ${month} ${day} ${year} ${time} GMT+0000`;
}

/**
 * A function and not a constant, because the device id can change while the app runs: it has to be
 * read after `useDefaultDeviceId`.
 */
const deviceFields = () =>
  ({ locale: device.getLocale(), uniqueDeviceId: QvlDeviceInfo.getUniqueDeviceId(), country: 'auto' }) as const;

function* typedProfile() {
  return {
    firstName: yield* select(SignupSelectors.firstName),
    lastName: yield* select(SignupSelectors.lastName),
    birthdate: yield* select(SignupSelectors.birthdate),
  };
}

/** The newcomer only counts as signed in once the onboarding ends. */
const startOnboarding = (member: PlatformMember, method: AuthenticationMethod, success: Action) =>
  putAll([
    setProfile(normalizeUser(member)),
    setIsOnboarding(),
    setAuthenticationMethod(method),
    success,
    navigateToImportContactsScreen(),
  ]);

/**
 * `password` is empty when one was drawn for the newcomer, and then nothing is stored for a finger
 * or a face.
 */
function* startWithPassword(member: PlatformMember, { email, password }: Credentials) {
  yield* startOnboarding(member, 'password', SignupSlice.actions.success());
  if (password) yield* call(BiometricService.setCredentials, email, password);
}

/** Gives the member whose account an earlier attempt has made. Without them, only an ordinary sign-in is left. */
function* enterAccount(platform: PlatformClient, identity: IdentityClient, credentials: Credentials) {
  // The token has to be stored first, since `readSessionMember` takes it from the store. A session
  // without a member is thrown as a failure too, so it also leads to `askForSignIn`.
  function* enter() {
    yield* put(setSessionToken({ sessionToken: yield* getAAL1SessionToken(identity, credentials) }));
    const member = yield* readSessionMember(platform, identity);
    if (!member) throw new Refusal();
    return member;
  }
  return yield* orFailure(enter(), () => SignupSlice.actions.askForSignIn());
}

function* createAccount(platform: PlatformClient, identity: IdentityClient) {
  // An impersonation may have replaced the id.
  yield* call(QvlDeviceInfo.useDefaultDeviceId);
  const { birthdate, ...names } = yield* typedProfile();
  const email = yield* select(SignupSelectors.email);
  // Stays empty when nothing was typed. The drawn password exists only inside the request below,
  // so it is neither remembered nor stored later.
  const password = (yield* select(SignupSelectors.password)) ?? '';

  const answer = yield* call(platform.signup, {
    email,
    ...names,
    birthdate: birthdate && toPlatformDate(birthdate),
    password: password || generatePassword(),
    ...deviceFields(),
  });
  // The remembered account is tried only for the very same address, and with its own password: if
  // it was made with 'a' and the retry types 'b', the login uses 'a'. Without a member, the flow
  // goes on to the refusal below.
  if (!answer.ok && saysEmailTaken(answer.data)) {
    const account = yield* select(SignupSelectors.possibleAccount);
    const member = account?.email === email && (yield* enterAccount(platform, identity, account));
    if (member) return yield* startWithPassword(member, account);
  }
  // Only a refusal says that there is no new account: any other answer may be lost, and so may what follows.
  if (answer.problem !== 'CLIENT_ERROR' && password) yield* put(accountMayExist({ email, password }));
  // This throw has to follow the note above, or a lost answer would leave the next attempt no
  // account to enter.
  if (!answer.ok) throw new Refusal(failureText(answer.data, 'detail'));
  const { vanity, accountsSessionToken } = forceDataOr(answer, apiT('errors.default'));

  // The account exists from here on, but its member may still fail to load. `signup` then clears
  // this token again.
  yield* put(setSessionToken({ sessionToken: accountsSessionToken }));
  const member = forceDataOr(yield* call(platform.getUser, {}, { vanity }), apiT('errors.default'));
  yield* startWithPassword(member, { email, password });
}

/** The sign-up with an address and a password. A failure leaves no half signed-in member. */
export function* signup(platform: PlatformClient, identity: IdentityClient) {
  const failure = (text: string) => [setSessionToken({}), SignupSlice.actions.failure(text)];
  yield* orFailure(createAccount(platform, identity), failure);
}

function* createAccountWithApple(platform: PlatformClient) {
  yield* call(QvlDeviceInfo.useDefaultDeviceId);
  // With an older session, the platform would give this Apple account to that session's member.
  yield* put(setSessionToken({}));
  // No new token is stored until this returns. A failure here finds the session already cleared,
  // so `oAuthSignup` has none to remove.
  const { auth, user } = yield* getAppleSignupResponse(platform, { locale: device.getLocale() }, yield* typedProfile());
  yield* put(setSessionToken({ sessionToken: auth.accountsSessionToken }));
  yield* startOnboarding(user, 'apple', OauthAppleSlice.actions.success());
}

/** The sign-up with Apple. */
export function* oAuthSignup(platform: PlatformClient) {
  yield* orFailure(createAccountWithApple(platform), (error) => OauthAppleSlice.actions.failure({ error }));
}

/** A sign-up that can't succeed: its violations tell whether the address is taken. */
export function* checkUserAlreadyExist(
  platform: PlatformClient,
  { payload }: ReturnType<typeof UserLookupSlice.actions.checkUserEmail>,
) {
  // The empty names and password are what get the request refused whatever the address is. With
  // real values it could create an account.
  const nobody = { firstName: '', lastName: '', password: '', birthdate: new Date().toUTCString() };
  // The outcomes cross over: a refusal with errors is the useful answer, and becomes
  // `checkUserEmailSuccess`. An accepted request, or a failure without errors, says nothing about
  // the address.
  yield* ask(() => platform.signup({ email: payload.mail ?? '', ...nobody, ...deviceFields() }), {
    success: () => checkUserEmailFailure(),
    failure: (errors) => (errors ? checkUserEmailSuccess({ errors }) : checkUserEmailFailure()),
  });
}
