import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import { storeAccess } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { BRIEF_MS, tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { lostConnectionText } from '@/services/answers/lostConnectionText';
import { NetworkSelectors } from '@/services/connectivity/NetworkSlice';
import { useIsInFrontNow, useIsInFront } from '../focus/useIsInFront';
import { useOutcome } from './useOutcome';
import { useWhileFocus } from './useWhileFocus';

/** It covers the button. */
const NOT_KNOWN_TOAST = { toast: 'not known yet', duration: BRIEF_MS };

interface KnownSubject {
  /** What is held stays in use while it is asked for again, and when that fails. */
  isKnown: boolean;
  status: StatusType | undefined;
  ask(): void;
}

export interface Known {
  /** "RESOLVED" once a screen may decide by it, "REJECTED" when it has been asked for here too, in vain. */
  status: 'PENDING' | 'RESOLVED' | 'REJECTED';
  retry(): void;
}

/**
 * For what is asked for once, at the sign-in, and decides what a member may do here: "not known yet" and "failed" are
 * no "none". What is missing is asked for again each time that the screen comes to the front, and never because a
 * request failed: a service that refuses would be asked without end.
 */
export function useKnown({ isKnown, status, ask }: KnownSubject, isNeeded = true): Known {
  const isNeededNow = useIsInFront() && isNeeded;
  const [wasAsked, setWasAsked] = useState(false);
  const askIfMissing = useEffectEvent(() => {
    if (!isKnown && status !== 'PENDING') ask();
    setWasAsked(true);
  });
  useEffect(() => {
    if (isNeededNow) askIfMissing();
  }, [isNeededNow]);

  const hasFailed = wasAsked && status === 'REJECTED';
  return { status: isKnown ? 'RESOLVED' : hasFailed ? 'REJECTED' : 'PENDING', retry: ask };
}

/** Several of them as one. The first that is missing is asked for: the next may hang on it. */
export const allKnown = (...all: Known[]): Known =>
  all.find(({ status }) => status === 'REJECTED') ?? all.find(({ status }) => status === 'PENDING') ?? all[0];

/**
 * What a press does hangs on something that may not be known yet: the button spins, then does it, unless the member has
 * gone elsewhere. After a failure the press asks again, and a second failure is told.
 */
export function usePressOnceKnown({ status, retry }: Known, onPress: () => void) {
  const dispatch = useDispatch();
  const isInFrontNow = useIsInFrontNow();
  const [isWaiting, setIsWaiting] = useState(false);

  useOutcome(status, {
    resolved() {
      if (isWaiting && isInFrontNow()) onPress();
      setIsWaiting(false);
    },
    rejected() {
      const isOnline = NetworkSelectors.isActive(storeAccess.getState());
      const problem = isOnline ? undefined : { message: lostConnectionText('NETWORK_ERROR') };
      if (isWaiting) dispatch(tellFailure(NOT_KNOWN_TOAST, problem));
      setIsWaiting(false);
    },
  });

  function press() {
    if (status === 'RESOLVED') return onPress();
    setIsWaiting(true);
    if (status !== 'REJECTED') return;
    dispatch(withdrawFailure(NOT_KNOWN_TOAST));
    retry();
  }
  /** For whoever turns to something else on the same screen. On another one, it holds from then on. */
  const giveUp = () => setIsWaiting(false);
  useWhileFocus(() => {}, giveUp);
  return { press, isWaiting, giveUp };
}
