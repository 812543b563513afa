import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import type { RootState } from '@/core/storeAccess';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useUpdate } from '@/ui/hooks/useUpdate';

const QUIET_TIME = 1000;

/** Marks the conversation as read a second after it has loaded or after a message came, or on leaving before that. */
export function useReadMarking(id: string, status: StatusType | undefined, nbUnreadMessages = 0) {
  const store = useStore<RootState>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastMarkedId = useRef<string>(undefined);
  const lastMessageId = useCallback(() => MessagingSelectors.lastMessageById(store.getState(), id)?.id, [store, id]);

  const markIfDue = useCallback(() => {
    if (timer.current === undefined) return;
    clearTimeout(timer.current);
    timer.current = undefined;
    lastMarkedId.current = lastMessageId();
    if (lastMarkedId.current) store.dispatch(MessagingSlice.actions.requestMarkConversationAsRead({ id }));
  }, [store, id, lastMessageId]);

  function markSoon() {
    clearTimeout(timer.current);
    timer.current = setTimeout(markIfDue, QUIET_TIME);
  }

  useOutcome(status, { resolved: markSoon });
  useUpdate(() => {
    // A marking that fails gives the count back: without a new message, that must not start another.
    if (nbUnreadMessages && lastMessageId() !== lastMarkedId.current) markSoon();
  }, [nbUnreadMessages]);
  useEffect(() => markIfDue, [markIfDue]);
}
