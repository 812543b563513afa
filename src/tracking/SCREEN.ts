import { trackQVLScreen, type ScreenEntry } from './trackQVLScreen';

/** The routes whose display is recorded, by route name. */
export const SCREEN: Partial<Record<string, ScreenEntry>> = {
  LOGIN: trackQVLScreen('page viewed - general', { page: 'login' }),
  AUTHENTICATION_LANDING: trackQVLScreen('page viewed - general', { page: 'visitor home' }),
  SIGNUP_CONVENTION: trackQVLScreen('page viewed - onboarding', { page: 'rules' }),
  SIGNUP_FULLNAME: trackQVLScreen('page viewed - onboarding', { page: 'signup fullname' }),
  SIGNUP_BIRTHDATE: trackQVLScreen('page viewed - onboarding', { page: 'signup birthdate' }),
  SIGNUP_EMAIL: trackQVLScreen('page viewed - onboarding', { page: 'signup email' }),
  ACTIVITIES_SCREEN: trackQVLScreen('page viewed - messaging'),
};
