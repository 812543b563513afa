import { useEffect, useState } from 'react';
import type { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useOutcome } from './useOutcome';

interface RecordRequest {
  status: StatusType | undefined;
  /** A save from an earlier visit is still on its way: it is waited for first. */
  isSaving: boolean;
  load(): void;
}

/**
 * For a form over a record that the member may also change elsewhere: reads it as the form opens, since saving the held
 * one would undo those changes. Show the form once this is "RESOLVED", and a retry when it is "REJECTED".
 */
export function useFreshRecord({ status: requestStatus, isSaving, load }: RecordRequest) {
  const [status, setStatus] = useState<StatusType>('PENDING');

  const loadOnceSaved = useEffectEvent(() => {
    if (status === 'PENDING' && !isSaving) load();
  });
  useEffect(() => loadOnceSaved(), [isSaving]);

  // Once the form stands, a later reading only brings it new values.
  useOutcome(requestStatus, {
    resolved: () => !isSaving && setStatus('RESOLVED'),
    rejected: () => !isSaving && status === 'PENDING' && setStatus('REJECTED'),
  });

  function retry() {
    setStatus('PENDING');
    load();
  }
  return { status, retry };
}
