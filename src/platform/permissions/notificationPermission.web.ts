import type * as phone from './notificationPermission';
import { playedPhone } from '../playedPhone';

export const getNotificationPermissionStatus: typeof phone.getNotificationPermissionStatus = async () =>
  playedPhone().notificationStatus ?? 1;

export const openNotificationSettings: typeof phone.openNotificationSettings = async () =>
  void (playedPhone().systemScreens ??= []).push('notification settings');
