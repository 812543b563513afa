import type { Action } from '@reduxjs/toolkit';

// Not `RootState`: that type is made of the very features that hold these rows.
type Selector<Value> = (state: any) => Value;

/** What the tab bar needs of the features. Each hands over its own: `feature({ tabBar: { nbPendingBookings } })`. */
export interface TabBarRows {
  /** Has the two counters below fetched again. */
  requestUpdate?: () => Action;
  nbUnreadMessages?: Selector<number | undefined>;
  nbPendingSponsorships?: Selector<number | undefined>;
  /** The unread count of the messaging status, which draws the dot. A press leads to the messages if either counts one. */
  messagingUnreadCount?: Selector<number | undefined>;
  isNotificationCenterViewed?: Selector<boolean>;
  /** The booking requests that wait for the member's answer. */
  nbPendingBookings?: Selector<number | undefined>;
}
