import type { RouteName } from '../RouteName';
import { authenticationRoutes, mainStackRoutes } from './stackRoutes';
import type { Tree } from './Tree';

const stack = <Name extends string>(...routes: Name[]) => ({ kind: 'stack' as const, routes });
const topTabs = <Name extends string>(...routes: Name[]) => ({ kind: 'topTabs' as const, routes });

/** The navigators that live inside a feature's screen, by the route of that screen. */
const inScreens = {
  authentication: {
    SIGNUP_FLOW: stack('SIGNUP_EMAIL', 'SIGNUP_FULLNAME', 'SIGNUP_BIRTHDATE'),
  },
  tabRoots: {
    CLASSIFIEDS: topTabs('HOME_CLASSIFIEDS_LIST', 'HOME_PRO_LIST'),
    SPONSOR_CENTER: topTabs('POTENTIAL_REFEREES_SCREEN', 'FIND_MEMBER_SCREEN'),
    ACTIVITIES_SCREEN: topTabs('CONVERSATION_LIST_SCREEN', 'NOTIFICATION_CENTER'),
  },
  mainStack: {
    RLX_CONTACT_MEMBER_FUNNEL: stack('RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION', 'RLX_CONTACT_MEMBER_FUNNEL__FORM'),
    AD_CREATION_FLOW: stack('FORM_BUILDER_AD_CREATION_STEP'),
    BOOKING_CREATION_FLOW: stack('BOOKING_CREATION_FLOW'),
    BOOKING_LIST: topTabs(
      'BOOKING_LIST_INVITE',
      'BOOKING_LIST_SENT',
      'BOOKING_LIST_UPCOMING',
      'BOOKING_LIST_IN_PROGRESS',
      'BOOKING_LIST_FINISHED',
      'BOOKING_LIST_CANCELED',
    ),
    TRIP_LIST: topTabs(
      'TRIP_LIST_INVITE',
      'TRIP_LIST_DRAFT',
      'TRIP_LIST_SENT',
      'TRIP_LIST_UPCOMING',
      'TRIP_LIST_IN_PROGRESS',
      'TRIP_LIST_FINISHED',
      'TRIP_LIST_CANCELED',
    ),
    MY_PRO_PROFILE_CLASSIFIEDS_LIST: topTabs(
      'MY_PRO_PROFILE_CLASSIFIEDS_LIST',
      'MY_PRO_PROFILE_CLASSIFIEDS_LIST_SEARCHABLE',
      'MY_PRO_PROFILE_CLASSIFIEDS_LIST_WAITING',
      'MY_PRO_PROFILE_CLASSIFIEDS_LIST_REMOVED',
    ),
    PRO_CREATION_SCREEN: topTabs('PRO_CREATION_INFORMATION_SCREEN', 'PRO_CREATION_LOCATION_SCREEN'),
    FAVORITES_SCREEN: topTabs('FAVORITES_CLASSIFIEDS', 'PRO_PROFILE_BOOKMARKS_SCREEN'),
  },
};

type Hosted = typeof inScreens.authentication & typeof inScreens.tabRoots & typeof inScreens.mainStack;

/** The routes whose screen draws a navigator. */
export type HostRoute = 'MAIN_MENU_NAVIGATOR' | keyof Hosted;

/** The routes that hold no navigator. Some bear the name of the host that they lie in. */
export type ScreenRoute = Exclude<RouteName, HostRoute | 'MAIN_STACK_FLOW'> | Hosted[keyof Hosted]['routes'][number];

const { CLASSIFIEDS, SPONSOR_CENTER, ACTIVITIES_SCREEN } = inScreens.tabRoots;

// Each tab holds a stack, whose first route has the tab's name.
const mainTabs = {
  kind: 'tabs',
  routes: ['CLASSIFIEDS', 'SPONSOR_CENTER', 'ADD_CLASSIFIED', 'ACTIVITIES_SCREEN', 'SETTINGS'],
  nested: {
    CLASSIFIEDS: {
      ...stack('CLASSIFIEDS', 'SEARCH_CLASSIFIED_LIST_SCREEN'),
      presents: 'byRoute',
      nested: { CLASSIFIEDS },
    },
    SPONSOR_CENTER: { ...stack('SPONSOR_CENTER'), nested: { SPONSOR_CENTER } },
    ADD_CLASSIFIED: stack('ADD_CLASSIFIED'),
    ACTIVITIES_SCREEN: { ...stack('ACTIVITIES_SCREEN'), nested: { ACTIVITIES_SCREEN } },
    SETTINGS: stack('SETTINGS'),
  },
} as const satisfies Tree;

export const mainStack = {
  ...stack(...mainStackRoutes),
  presents: 'byRoute',
  nested: { MAIN_MENU_NAVIGATOR: mainTabs, ...inScreens.mainStack },
} as const satisfies Tree;

export const authenticationFlow = {
  ...stack(...authenticationRoutes),
  presents: 'byRoute',
  nested: inScreens.authentication,
} as const satisfies Tree;

const modalFlow = {
  ...stack(
    'MAIN_STACK_FLOW',
    'SAVE_SEARCH_POPUP',
    'SAVE_SEARCH_POPUP_SUCCESS',
    'CONTACT_MEMBER_MODAL',
    'OPTIONS_MODAL',
    'MY_CLASSIFIEDS_OPTIONS_MODAL',
    'ADDRESS_BOOK',
  ),
  presents: 'popUps',
  nested: { MAIN_STACK_FLOW: mainStack },
} as const satisfies Tree;

/** Which screens exist and how they nest. A destination goes to the flow that shows, else to the first that knows it. */
export const appTree = {
  kind: 'switch',
  routes: ['SPLASHSCREEN', 'MANDATORY_UPDATE_SCREEN', 'NO_CONNECTION_SCREEN', 'AuthenticationFlow', 'ModalFlow'],
  nested: { AuthenticationFlow: authenticationFlow, ModalFlow: modalFlow },
} as const satisfies Tree;
