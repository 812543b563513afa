import type { Action } from '@reduxjs/toolkit';
import { useEffect, useId } from 'react';
import { useEffectEvent } from '../useEffectEvent';
import { ReduxActionObserverService } from './ReduxActionObserverService';

/** While the component is mounted, calls its newest `callback` with each such action, after the reducers. */
export function useActionObserver<Observed extends Action>(
  { type }: { type: string; (...args: never[]): Observed },
  callback: (action: Observed) => void,
) {
  const key = useId();
  const onAction = useEffectEvent(callback);
  useEffect(() => ReduxActionObserverService.subscribe(key, type, (action) => onAction(action)).remove, [key, type]);
}
