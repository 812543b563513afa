import { useEffect, useLayoutEffect, useState } from 'react';

let isDrawing = false;
/** Of the newest root view. */
let giveTurn: ((hasTurn: boolean) => void) | undefined;

/**
 * True for the newest root view alone, once the former has left. Android starts the next one before it stops the former,
 * which would take the navigator away behind it.
 */
export function useTurn() {
  const [hasTurn, setTurn] = useState(() => !isDrawing);

  // At once: a notification that brings the application back would still open its page in the former.
  useLayoutEffect(() => {
    giveTurn?.(false);
    giveTurn = setTurn;
    return () => {
      if (giveTurn === setTurn) giveTurn = undefined;
    };
  }, []);

  useEffect(() => {
    if (!hasTurn) return;
    isDrawing = true;
    return () => {
      isDrawing = false;
      // React draws the next one when all effects of this one have ended.
      giveTurn?.(true);
    };
  }, [hasTurn]);

  return hasTurn;
}
