import { useEffect } from 'react';
import { logger } from '@/core/logger';
import { useTypedSelector } from '@/core/useTypedSelector';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { NotificationSelectors } from '@/domain/notifications/store/NotificationSlice';
import { pushService } from '@/platform/push/pushService';

/** Draws nothing: it keeps the number on the iPhone's icon. */
export default function AppIconUnreadBadge() {
  const nbUnread = useTypedSelector(MessagingSelectors.unreadCount) ?? 0;
  const nbPending = useTypedSelector(NotificationSelectors.nbPendingSponsorships);
  useEffect(() => void pushService.setIconBadge(nbUnread + nbPending).catch(logger.warn), [nbUnread, nbPending]);
  return null;
}
