import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { navigateToClassifiedSelectTypeScreenAction } from '../destinations/classifiedManagement';
import { navigateToUserProfileAction } from '../destinations/members';
import {
  navigateToNotificationCenterMessageTab,
  navigateToNotificationCenterNotificationTab,
} from '../destinations/messaging';
import type { ICON_TYPE } from './TabBarIcon';
import type { TabBarRows } from './TabBarRows';
import type { t } from './texts';

export interface MainTab {
  label: Parameters<typeof t>[0];
  icon: ICON_TYPE;
  hasDot?(state: RootState, rows: TabBarRows): boolean;
  /** What a press dispatches before the tab is shown. */
  onPress(state: RootState, rows: TabBarRows): Action[];
  /** A button, not a place: it never gets the focus. */
  isButton?: boolean;
}

const { currentUser } = CurrentUserSelectors;

const refreshCounters: MainTab['onPress'] = (_, { requestUpdate }) => (requestUpdate ? [requestUpdate()] : []);

const hasNewNotifications = (state: RootState, rows: TabBarRows) =>
  !!rows.isNotificationCenterViewed && !rows.isNotificationCenterViewed(state);

/** By the tab's route. */
export const MAIN_TABS: Record<string, MainTab> = {
  CLASSIFIEDS: { label: 'explorer', icon: 'EXPLORE', onPress: refreshCounters },
  SPONSOR_CENTER: {
    label: 'invitations',
    icon: 'FRIENDS',
    hasDot: (state, rows) => currentUser(state)?.status === 'verified' && !!rows.nbPendingSponsorships?.(state),
    onPress: refreshCounters,
  },
  ADD_CLASSIFIED: {
    label: 'publish',
    icon: 'ADD_CLASSIFIED',
    isButton: true,
    onPress(state) {
      const member = currentUser(state);
      return [
        member?.status === 'pending'
          ? navigateToUserProfileAction(member)
          : navigateToClassifiedSelectTypeScreenAction(),
      ];
    },
  },
  ACTIVITIES_SCREEN: {
    label: 'messages',
    icon: 'ACTIVITY',
    hasDot: (state, rows) => !!rows.messagingUnreadCount?.(state) || hasNewNotifications(state, rows),
    onPress: (state, rows) => [
      ...refreshCounters(state, rows),
      hasNewNotifications(state, rows) && !rows.nbUnreadMessages?.(state) && !rows.messagingUnreadCount?.(state)
        ? navigateToNotificationCenterNotificationTab()
        : navigateToNotificationCenterMessageTab(),
    ],
  },
  SETTINGS: {
    label: 'profil',
    icon: 'SETTINGS',
    hasDot: (state, rows) => !!currentUser(state)?.isPending || !!rows.nbPendingBookings?.(state),
    onPress: refreshCounters,
  },
};
