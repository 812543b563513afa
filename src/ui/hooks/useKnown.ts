import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { BRIEF_MS, tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { useAskIfInFront, useIsInFront } from '../focus/useIsInFront';
import { useOutcome } from './useOutcome';

/** It covers the button. */
const TELLING = { toast: 'not known yet', duration: BRIEF_MS };

interface Subject {
  /** What is held stays in use while it is asked for again, and when that fails. */
  isHeld: boolean;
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
export function useKnown({ isHeld, status, ask }: Subject, isNeeded = true): Known {
  const isDue = useIsInFront() && isNeeded;
  const [isAsked, setIsAsked] = useState(false);
  const askIfMissing = useEffectEvent(() => {
    if (!isHeld && status !== 'PENDING') ask();
    setIsAsked(true);
  });
  useEffect(() => {
    if (isDue) askIfMissing();
  }, [isDue]);

  const hasFailed = isAsked && status === 'REJECTED';
  return { status: isHeld ? 'RESOLVED' : hasFailed ? 'REJECTED' : 'PENDING', retry: ask };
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
  const askIfInFront = useAskIfInFront();
  const [isWaiting, setIsWaiting] = useState(false);

  useOutcome(status, {
    resolved() {
      if (isWaiting && askIfInFront()) onPress();
      setIsWaiting(false);
    },
    rejected() {
      if (isWaiting) dispatch(tellFailure(TELLING));
      setIsWaiting(false);
    },
  });

  function press() {
    if (status === 'RESOLVED') return onPress();
    setIsWaiting(true);
    if (status !== 'REJECTED') return;
    dispatch(withdrawFailure(TELLING));
    retry();
  }
  /** For whoever turns to something else on the same screen. */
  const giveUp = () => setIsWaiting(false);
  return { press, isWaiting, giveUp };
}
