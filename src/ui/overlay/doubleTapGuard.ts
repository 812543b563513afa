import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useEffectEvent } from '@/core/useEffectEvent';
import { METRICS } from '@/theme/tokens';
import { useDidFocus } from '../hooks/useDidFocus';

// The finger touches the footer of one screen, and what must be guarded is the next.
let wasFooterTouched = false;

/** For each touch of a footer, as `onStartShouldSetResponderCapture`: it takes none for itself. */
export function recordFooterTouch() {
  wasFooterTouched = true;
  return false;
}

/**
 * The next step's button comes to stand where a finger has just pressed the last one's, and a double tap would press
 * both. So a screen or step that follows the touch of a footer takes no other while it comes in. Keys aren't held up.
 */
export function useDoubleTapGuard(step?: string) {
  const [isGuarded, setGuarded] = useState(false);

  function guardAfterTouch() {
    if (wasFooterTouched) setGuarded(true);
    wasFooterTouched = false;
  }
  const guardAtOnce = useEffectEvent(guardAfterTouch);
  useLayoutEffect(() => guardAtOnce(), [step]);
  // A tab stays mounted.
  useDidFocus(guardAfterTouch);

  useEffect(() => {
    if (!isGuarded) return;
    const timer = setTimeout(() => setGuarded(false), METRICS.ANIMATE_MEDIUM);
    return () => clearTimeout(timer);
  }, [isGuarded]);

  return isGuarded && styles.guarded;
}

// The screen below isn't touched in its place either.
const styles = StyleSheet.create({ guarded: { pointerEvents: 'box-only' } });
