import { feature } from '@/core/feature';

export const accountFeature = feature({
  screens: {
    AUTHENTICATION_LANDING: () => import('./AuthenticationLanding/AuthenticationLandingScreen'),
    LOGIN: () => import('./Login/LoginScreen'),
    LOGIN_TOTP: () => import('./LoginTotp/LoginScreenTotp'),
    SIGNUP_CONVENTION: () => import('./SignupConvention/SignupConventionScreen'),
  },
});
