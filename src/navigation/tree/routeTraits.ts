import type { RouteName } from '../RouteName';

/** Steps of a form that a stray swipe must not close. */
export const routesWithoutBackGesture: RouteName[] = [
  'SIGNUP_FLOW',
  'SIGNUP_FULLNAME',
  'SIGNUP_BIRTHDATE',
  'SIGNUP_EMAIL',
  'UNPUBLISH_CLASSIFIED',
  'UNPUBLISH_RENTAL_CLASSIFIED',
  'SELECT_AD_TYPE_SCREEN',
  'AD_PRO_PROFILE_CREATION',
  'AD_CREATION_FLOW',
  'FORM_BUILDER_AD_CREATION_STEP',
  'BOOKING_CREATION_FLOW',
  'DELETE_CLASSIFIED',
  'ADD_CREATION_SUCCESS_SCREEN',
  'ADD_RLX_CREATION_SUCCESS_SCREEN',
];

/** Tabs of other screens, which draw no header: opened on their own in the main stack, they get the shared one. */
export const routesWithSharedHeader: RouteName[] = [
  'HOME_PRO_LIST',
  'PRO_CREATION_INFORMATION_SCREEN',
  'PRO_CREATION_LOCATION_SCREEN',
];
