import { every, latest, outlivingLogout } from '@/core/bindings';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { GoogleConnectSlice } from './store/GoogleConnectSlice';
import { LoginSlice } from './store/LoginSlice';
import { OauthAppleSlice } from './store/OauthAppleSlice';
import { OauthFacebookSlice } from './store/OauthFacebookSlice';
import { OnboardingSlice } from './store/OnboardingSlice';
import { SignupSlice } from './store/SignupSlice';
import { TotpSlice } from './store/TotpSlice';
import { UserLookupSlice } from './store/UserLookupSlice';
import { logout } from './tasks/logout';
import { onCurrentUserUpdated } from './tasks/onCurrentUserUpdated';
import { setCurrentUserAction } from './tasks/setCurrentUserAction';
import { setPlatform } from './tasks/setPlatform';
import { kratosLogin } from './tasks/signIn/kratosLogin';
import { refreshLogin } from './tasks/signIn/refreshLogin';

const { logoutRequest, reconnectRequest, setProfile, updateProfile } = CurrentUserSlice.actions;
const login = LoginSlice.actions;

// One row for all methods: an attempt by one replaces an attempt by another, or both would write a session.
const signIns = [login.request, login.requestAppleSignIn, login.requestFacebookSignIn, login.requestGoogleSignIn];
const refreshes = [
  login.requestRefresh,
  login.requestRefreshAppleSignIn,
  login.requestRefreshFacebookSignIn,
  login.requestRefreshGoogleSignIn,
];

export const account = feature({
  slices: [
    LoginSlice,
    TotpSlice,
    UserLookupSlice,
    SignupSlice,
    OnboardingSlice,
    OauthAppleSlice,
    OauthFacebookSlice,
    GoogleConnectSlice,
  ],
  bindings: [
    latest(signIns, kratosLogin, 'platform', 'identity'),
    latest(refreshes, refreshLogin, 'identity'),
    latest(reconnectRequest, setCurrentUserAction, 'platform'),
    outlivingLogout(latest(logoutRequest, logout, 'platform')),
    latest(DevConfigSlice.actions.setPlatform, setPlatform),
    every([setProfile, updateProfile], onCurrentUserUpdated),
  ],
});
