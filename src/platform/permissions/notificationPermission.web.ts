import type * as phone from './notificationPermission';
import { playedPhone } from '../playedPhone';

export const getNotificationPermissionStatus: typeof phone.getNotificationPermissionStatus = async () =>
  playedPhone().notificationStatus ?? 1;

export const openNotificationSettings: typeof phone.openNotificationSettings = async () =>
  void (playedPhone().systemScreens ??= []).push('notification settings');

export const requestNotificationPermission: typeof phone.requestNotificationPermission = async () => {
  const played = playedPhone();
  if (played.notificationStatus !== -1) return;
  (played.systemScreens ??= []).push('notifications prompt');
  played.notificationStatus = played.notificationAnswer ?? 1;
};
