import { useEffect, useRef } from 'react';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';

/**
 * Acts once when a request ends. The status found on opening is an earlier request's, and would close the screen
 * at once: it counts only with `atStart`.
 */
export function useOutcome(
  status: StatusType | undefined,
  handlers: { resolved?(): void; rejected?(): void },
  { atStart = false } = {},
) {
  const lastStatus = useRef(atStart ? undefined : status);
  const callHandler = useEffectEvent(() => {
    if (status === StatusType.RESOLVED) handlers.resolved?.();
    if (status === StatusType.REJECTED) handlers.rejected?.();
  });

  useEffect(() => {
    if (lastStatus.current === status) return;
    lastStatus.current = status;
    callHandler();
  }, [status]);
}
