import type { Contact } from './contacts/getContactsAsPromise';
import type { BiometricType } from './signIn/biometrics';
import type { NotificationStatus } from './permissions/notificationPermission';
import type { Permission, PermissionStatus } from './permissions/permissions';
import type { Coordinate } from './position/Coordinate';
import type { ChannelGroup } from './push/pushService';

/** A notification's record, or the very text that a push carries. */
export type PlayedPush = object | string;
export type OpenedAddress = { by: 'system' | 'tab'; url: string };
export type SystemScreen =
  | `${Permission} prompt`
  | 'settings'
  | 'notifications prompt'
  | 'notification settings'
  | 'photo selection'
  | 'rating dialog';
export type UpdateStep = 'flexible' | 'immediate' | 'store page' | 'install';

/** What the browser's stand-ins answer, and what they were handed. */
export interface PlayedPhone {
  installedApps?: string[];
  /** The application picked in the system's share menu; with null the menu is left without sharing. */
  shareMenuChoice?: string | null;
  shared?: object[];
  /** The schemes that some application claims, in place of those of the web, the mail, the phone and the maps. */
  openableSchemes?: string[];
  hasBrowserTab?: boolean;
  /** What happens at Google, Facebook or Apple. Unless said, the sandbox's first account is chosen. */
  providerAnswer?: { email: string } | 'cancel' | 'failure';
  hasPlayServices?: boolean;
  biometricSensor?: { type: BiometricType; recognises: boolean };
  opened?: OpenedAddress[];
  /** What the file viewer was handed, as "folder/name" in the cache. */
  viewedFiles?: string[];
  /** Granted unless set. A "denied" one can be asked for, and then takes the answer to its prompt. */
  permissions?: Partial<Record<Permission, PermissionStatus>>;
  /** Granted unless set; with "never" the prompt stays unanswered. */
  promptAnswers?: Partial<Record<Permission, PermissionStatus | 'never'>>;
  /** Unless set, a few of the sandbox's members and two strangers. */
  contacts?: Contact[];
  /** In Paris unless set. */
  position?: Coordinate | 'unavailable' | 'timeout';
  /** The address of the library's most recent photo. */
  latestPhoto?: string;
  failsToCapture?: boolean;
  /** Authorised unless set. With -1 a sign-in asks, and it takes the answer: authorised unless set. */
  notificationStatus?: NotificationStatus;
  notificationAnswer?: NotificationStatus;
  pushToken?: string;
  launchNotification?: PlayedPush;
  channelGroups?: Record<string, ChannelGroup>;
  iconBadge?: number;
  /** These two are there from the first sign-in on. A push is received in the foreground unless said. */
  push?(push: PlayedPush, how?: 'received' | 'opened'): void;
  refreshPushToken?(token: string): void;
  hasSettings?: boolean;
  hasRatingDialog?: boolean;
  /** The newer version that the store offers, none unless set, and how its download ends. */
  storeUpdate?: { version: string; isInProgress?: boolean; download?: 'downloaded' | 'cancelled' | 'failure' };
  /** The updates that were started and installed, in order. */
  updateSteps?: UpdateStep[];
  systemScreens?: SystemScreen[];
  /** What the bug-report tool was told, in order. */
  bugReportCalls?: [name: string, ...values: unknown[]][];
}

/** A journey or a console sets and reads it as the global `qvlPhone`, before or after the application has started. */
export const playedPhone = () => ((globalThis as { qvlPhone?: PlayedPhone }).qvlPhone ??= {});
