import { useEffect, useRef, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useUpdate } from '@/ui/hooks/useUpdate';

const QUIET_TIME = 1000;

function subscribeToAppState(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Neither another screen nor another application covers this one. */
function useIsLookedAt() {
  const isBehind = useSyncExternalStore(subscribeToAppState, () => AppState.currentState === 'background');
  return useIsInFront() && !isBehind;
}

/**
 * Marks the conversation as read a second after it has loaded or after a message came, or on leaving before that. What
 * came while it was covered waits until the member has been back for that second: a push may lead them on at once. So
 * does what comes within it, since a phone that slept hears only then of what came meanwhile.
 */
export function useReadMarking(id: string, status: StatusType | undefined, nbUnreadMessages = 0) {
  const store = useStore<RootState>();
  const isLookedAt = useIsLookedAt();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasLoaded = useRef(false);
  const isPutOff = useRef(false);
  const backAt = useRef(0);
  const lastMarkedId = useRef<string>(undefined);
  const lastMessageId = () => MessagingSelectors.lastMessageById(store.getState(), id)?.id;

  function mark() {
    timer.current = undefined;
    isPutOff.current = false;
    lastMarkedId.current = lastMessageId();
    if (lastMarkedId.current) store.dispatch(MessagingSlice.actions.requestMarkConversationAsRead({ id }));
  }

  function markSoon() {
    clearTimeout(timer.current);
    if (isLookedAt) timer.current = setTimeout(mark, QUIET_TIME);
    else isPutOff.current = true;
  }

  useOutcome(status, {
    resolved() {
      hasLoaded.current = true;
      markSoon();
    },
  });
  useUpdate(() => {
    // A marking that fails gives the count back: without a new message, that must not start another.
    if (hasLoaded.current && nbUnreadMessages && lastMessageId() !== lastMarkedId.current) markSoon();
  }, [nbUnreadMessages]);

  const comeBack = useEffectEvent(() => {
    if (hasLoaded.current) backAt.current = Date.now();
    if (isPutOff.current) markSoon();
  });
  const leave = useEffectEvent(() => {
    if (timer.current === undefined) return;
    clearTimeout(timer.current);
    timer.current = undefined;
    isPutOff.current ||= Date.now() - backAt.current < QUIET_TIME;
    if (!isPutOff.current) mark();
  });
  useEffect(() => {
    if (!isLookedAt) return;
    comeBack();
    return leave;
  }, [isLookedAt]);
}
