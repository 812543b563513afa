import { useEffect, useState } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import type { LoadRequest, NavigationState } from '@/platform/web/WebViewProps';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { webPageEnds, type WebPageEnd } from './webPageEnds';

/**
 * The props that make a `CustomWebview` watch for these ends. Going back from a screen that is covered or already
 * closing would close another: there the flow's end waits for the screen's return, and rows marked `isRepeated` don't act.
 */
export function useWebPageEnds(ends: readonly WebPageEnd[]) {
  const [watch] = useState(webPageEnds);
  const isInFront = useIsInFront();
  const [waitingEnd, setWaitingEnd] = useState<() => void>();

  const endNow = useEffectEvent(() => {
    setWaitingEnd(undefined);
    waitingEnd?.();
  });
  useEffect(() => {
    if (isInFront && waitingEnd) endNow();
  }, [isInFront, waitingEnd]);

  const postpone = (end: WebPageEnd) => ({
    ...end,
    act: (url: string) => !end.isRepeated && setWaitingEnd(() => () => end.act(url)),
  });
  const rows = isInFront ? ends : ends.map(postpone);

  return {
    onNavigationStateChange: (state: NavigationState) => watch.reached(rows, state),
    // Only when needed: whoever answers this takes the place of automatic deeplinks.
    onShouldStartLoadWithRequest: ends.some(({ blocksPage }) => blocksPage)
      ? ({ url }: LoadRequest) => watch.mayLoad(rows, url)
      : undefined,
  };
}
