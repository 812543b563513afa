import { createContext, use, useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';

/** Of the screen around: what VoiceOver's escape gesture does there. */
export const EscapeContext = createContext<{ current?(): void }>({});

/** The gesture does the same as the screen's back button, which may have something to ask first. */
export function useEscape(leave: () => void) {
  const escapeRef = use(EscapeContext);
  const onEscape = useEffectEvent(leave);
  useEffect(() => {
    // That of a screen whose page this one covers.
    const previousEscape = escapeRef.current;
    escapeRef.current = onEscape;
    return () => void (escapeRef.current = previousEscape);
  }, [escapeRef]);
}
