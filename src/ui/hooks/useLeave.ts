import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useIsInFront } from '../focus/useIsInFront';
import { useEffectOnce } from './useEffectOnce';

/**
 * For a screen that an answer closes: dispatches its way out once, and only when it is in front.
 * Under another screen, or already on its way out, a back would close the wrong one.
 */
export function useLeave() {
  const dispatch = useDispatch();
  const isInFront = useIsInFront();
  const [wayOut, leave] = useState<Action | Action[]>();
  useEffectOnce(() => isInFront && wayOut && [wayOut].flat().map(dispatch), [isInFront, wayOut]);
  return leave;
}
