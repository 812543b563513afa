import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

/** By then the next screen has slid over this one. */
const SLIDE_MS = 1000;

/** Whether another screen of the same stack has covered the one around the caller. A pop-up leaves it in sight. */
export function useIsCovered() {
  const navigation = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;
  const [isCovered, setIsCovered] = useState(false);

  useEffect(() => {
    let timeout: ReturnType<typeof setTimeout>;
    const stop = navigation?.addListener('state', ({ data: { state } }) => {
      clearTimeout(timeout);
      const isInSight = state.type !== 'stack' || state.routes[state.index]?.key === key;
      if (isInSight) setIsCovered(false);
      else timeout = setTimeout(() => setIsCovered(true), SLIDE_MS);
    });
    return () => {
      stop?.();
      clearTimeout(timeout);
    };
  }, [navigation, key]);

  return isCovered;
}
