import { createContext, use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import type { StatusType } from '@/core/StatusType';
import { useTimeout } from '../hooks/useTimeout';

const PAUSE_MS = 600;

/**
 * What takes no touch meanwhile in a `List`, which itself scrolls on: its rows, or its header too, where that holds what
 * has moved.
 */
export const PausedPartContext = createContext<'rows' | 'all' | undefined>(undefined);

interface Props {
  /** Of the rows that show. */
  ids: readonly string[] | undefined;
  /** Of the list's first page: a reading may take rows away, and pauses only where another comes under the finger. */
  status: StatusType;
  children: ReactNode;
}

/**
 * Around a list in which a press takes a row away. The next one moves up under the finger, and a second press, meant for
 * the first row, would take that away too: for a moment after a row has left, or a reading has moved the rows, presses
 * come to nothing.
 */
export function PauseAfterRemoval({ ids, status, children }: Props) {
  const isPausedAround = !!use(PausedPartContext);
  const last = useRef({ ids, status });
  const [idsLeft, setIdsLeft] = useState<Props['ids']>();

  // Before the rows are drawn in their new places.
  useLayoutEffect(() => {
    const remaining = new Set(ids);
    const hasBeenRead = last.current.status === 'PENDING' && status !== 'PENDING';
    const isElsewhere = (id: string, place: number) => (hasBeenRead ? (ids?.[place] ?? id) !== id : !remaining.has(id));
    if (last.current.ids?.some(isElsewhere)) setIdsLeft(ids);
    last.current = { ids, status };
  }, [ids, status]);
  useTimeout(() => setIdsLeft(undefined), idsLeft && PAUSE_MS, idsLeft);

  const ownPart = idsLeft && 'rows';
  return <PausedPartContext value={isPausedAround ? 'all' : ownPart}>{children}</PausedPartContext>;
}
