import { useEffect, useState } from 'react';
import type { LoadRequest, NavigationState } from '@/platform/web/WebViewProps';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useEffectEvent } from '@/core/useEffectEvent';
import { webPageEnds, type WebPageEnd } from './webPageEnds';

/**
 * The props that make a `CustomWebview` watch for these ends. Going back from a screen that is covered or already
 * closing would close another: there the flow's end waits for the screen's return, and rows marked `again` don't act.
 */
export function useWebPageEnds(ends: readonly WebPageEnd[]) {
  const [watch] = useState(webPageEnds);
  const isInFront = useIsInFront();
  const [waiting, setWaiting] = useState<() => void>();

  const endNow = useEffectEvent(() => {
    setWaiting(undefined);
    waiting?.();
  });
  useEffect(() => {
    if (isInFront && waiting) endNow();
  }, [isInFront, waiting]);

  const putOff = (end: WebPageEnd) => ({
    ...end,
    act: (url: string) => !end.again && setWaiting(() => () => end.act(url)),
  });
  const rows = isInFront ? ends : ends.map(putOff);

  return {
    onNavigationStateChange: (state: NavigationState) => watch.reached(rows, state),
    // Only when needed: whoever answers this takes the place of automatic deeplinks.
    onShouldStartLoadWithRequest: ends.some(({ refuse }) => refuse)
      ? ({ url }: LoadRequest) => watch.mayLoad(rows, url)
      : undefined,
  };
}
