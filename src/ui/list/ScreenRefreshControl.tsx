import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { isIos } from '@/core/flavour';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { useIsInFront } from '../focus/useIsInFront';
import { useTimeout } from '../hooks/useTimeout';

/** By then the screen that covered this one has slid away. */
const RETURN_MS = 500;

/**
 * Pull to refresh in a screen that may be covered meanwhile. An iPhone's indicator that is stopped out of sight can stay
 * over the list, so it runs until the return.
 */
export function ScreenRefreshControl(props: RefreshControlProps) {
  const isInFront = useIsInFront();
  const [isHeld, setIsHeld] = useState(false);
  if (isIos() && props.refreshing && !isInFront && !isHeld) setIsHeld(true);
  useTimeout(() => setIsHeld(false), isHeld && isInFront && RETURN_MS);

  // With what a scroll view adds: Android's lies inside its control.
  return <RefreshControl {...props} refreshing={props.refreshing || isHeld} />;
}
