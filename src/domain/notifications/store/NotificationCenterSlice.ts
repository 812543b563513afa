import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import { normalizeNotification, type Notification, type NotificationResponse } from '../model/Notification';

interface Center {
  /** Newest first. */
  notificationsList: Notification[];
  /** False from the arrival of a notification until the member opens the centre. */
  isViewed: boolean;
  /** Not read since the member was in another application: what the system showed them there may be missing. */
  isOutdated: boolean;
  /** Of the list and of the viewed date alike. */
  statusType: StatusType;
  /** Of the list alone: a viewed date that gets through must not make a failed list look empty. */
  listStatus: StatusType;
  error?: Problem;
  errorUser?: string;
}

const initialState: Center = {
  notificationsList: [],
  isViewed: true,
  isOutdated: false,
  statusType: 'IDLE',
  listStatus: 'IDLE',
};

const listRequest = request<Center>({ clearedBy: [] });
const viewedDateRequest = request<Center>({ error: 'errorUser', clearedBy: [] });

export const NotificationCenterSlice = createSlice({
  name: 'NotificationsCenter',
  initialState,
  reducers: {
    requestNotifications: listRequest.pending((center) => {
      center.listStatus = 'PENDING';
    }),
    requestNotificationsSuccess: listRequest.resolved((center, fetched: Notification[]) => {
      // The service knows nothing of the marks made on this phone.
      const held = new Map(center.notificationsList.map((one) => [one.id, one]));
      center.notificationsList = fetched.map((one) => held.get(one.id) ?? one);
      center.isViewed = fetched[0]?.isViewed ?? true;
      center.isOutdated = false;
      center.listStatus = 'RESOLVED';
    }),
    requestNotificationsFailure(center, { payload }: PayloadAction<Problem>) {
      center.statusType = center.listStatus = 'REJECTED';
      center.error = payload;
    },

    /** Under what is held. Nobody asked: neither the reading nor its failure shows. */
    refreshNotifications(center) {
      center.isOutdated = true;
    },

    requestUpdateNotificationUser: viewedDateRequest.pending(),
    requestUpdateNotificationUserSuccess: viewedDateRequest.resolved(),
    requestUpdateNotificationUserFailure: viewedDateRequest.rejected((text: string) => text),

    setNotificationToViewed(center, { payload: id }: PayloadAction<string>) {
      const { notificationsList } = center;
      for (const one of notificationsList) if (one.id === id) one.isViewed = true;
      if (notificationsList.length) center.isViewed = !!notificationsList[0].isViewed;
    },
    addElemToNotificationList(center, { payload }: PayloadAction<NotificationResponse>) {
      const others = center.notificationsList.filter(({ id }) => id !== payload.id);
      center.notificationsList = [normalizeNotification(payload), ...others];
    },
    setIsViewed(center, { payload }: PayloadAction<boolean>) {
      center.isViewed = payload;
    },
  },
  selectors: {
    ...fieldsOf<Center>()('statusType', 'listStatus', 'error', 'isViewed', 'isOutdated'),
    notifications: (center) => center.notificationsList,
  },
});

export const NotificationCenterSelectors = NotificationCenterSlice.selectors;
