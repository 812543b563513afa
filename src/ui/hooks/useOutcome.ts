import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { StatusType } from '@/core/StatusType';

/**
 * Acts once when a request ends. The status found on opening is an earlier request's, and would close the screen
 * at once: it counts only with `atStart`.
 */
export function useOutcome(
  status: StatusType | undefined,
  on: { resolved?(): void; rejected?(): void },
  { atStart = false } = {},
) {
  const seen = useRef(atStart ? undefined : status);
  const tell = useEffectEvent(() => {
    if (status === StatusType.RESOLVED) on.resolved?.();
    if (status === StatusType.REJECTED) on.rejected?.();
  });

  useEffect(() => {
    if (seen.current === status) return;
    seen.current = status;
    tell();
  }, [status]);
}
