import { createContext, use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { useTimeout } from '../hooks/useTimeout';

const PAUSE_MS = 600;

/** Rows and header of a `List` take no touch meanwhile. The list itself scrolls on. */
export const IsPausedContext = createContext(false);

interface Props {
  /** Of the rows that show. Absent while a list loads behind its skeleton. */
  ids: readonly string[] | undefined;
  children: ReactNode;
}

/**
 * Around a list in which a press takes a row away. The next one moves up under the finger, and a second press, meant for
 * the first row, would take that away too: for a moment after a row has left, presses come to nothing.
 */
export function PauseAfterRemoval({ ids, children }: Props) {
  const isPausedAround = use(IsPausedContext);
  const lastIds = useRef(ids);
  const [idsLeft, setIdsLeft] = useState<Props['ids']>();

  // Before the rows are drawn in their new places.
  useLayoutEffect(() => {
    const remaining = new Set(ids);
    if (ids && lastIds.current?.some((id) => !remaining.has(id))) setIdsLeft(ids);
    lastIds.current = ids;
  }, [ids]);
  useTimeout(() => setIdsLeft(undefined), idsLeft && PAUSE_MS, idsLeft);

  return <IsPausedContext value={!!idsLeft || isPausedAround}>{children}</IsPausedContext>;
}
