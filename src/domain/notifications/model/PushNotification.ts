import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import type { PushMessage } from '@/platform/push/pushService';
import type { NotificationResponse } from './Notification';

export type PushNotification = Omit<PushMessage, 'data'> & { data?: NotificationResponse };

const isComplete = (record: unknown): record is NotificationResponse =>
  isRecord(record) && [record.id, record.userId, record.body].every((text) => typeof text === 'string' && text);

function recordOf(json: unknown) {
  if (typeof json !== 'string') return undefined;
  try {
    const record: unknown = JSON.parse(json);
    return isComplete(record) ? record : undefined;
  } catch (error) {
    logger.warn('The notification of a push is no JSON', error);
    return undefined;
  }
}

export const normalizePushNotification = (message: PushMessage): PushNotification => ({
  ...message,
  data: recordOf(message.data?.notification),
});
